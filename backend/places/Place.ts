/** A shop, café or partner of the club. */
export interface Place {
  /** Text; the shop relationships hold the same number. */
  id: string;
  name: string;
  logo: string;
  image: string;
  /** HTML */
  description: string;
  address: {
    street: string;
    city_code: string;
    city: string;
    location: { coordinates: [longitude: number, latitude: number] } | null;
  };
  coord: { lat: number; lng: number } | null;
  loyalty_enabled: boolean;
  reward_count: number;
  homepage: string;
  email: string;
  phone_number: string;
  rsvpLink: string;
  opening_hours: { open?: OpeningHours[]; text: string };
  /** Only for the server: where the place is listed. */
  category: string;
  featured: boolean;
}

interface OpeningHours {
  day: 'mon' | 'tue' | 'wed' | 'thu' | 'fri' | 'sat' | 'sun';
  from_hour: string;
  to_hour: string;
}
