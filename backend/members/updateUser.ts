import { Refusal } from '~/backend/http/refusal';
import { book } from '~/backend/members/account';
import type { Member } from '~/backend/members/Member';
import type { User } from '~/backend/members/records';
import type { World } from '~/backend/world';

/** Set by the server alone. */
const FIXED: string[] = ['id', 'photos', 'date_joined', 'fraud_status', 'awarded_points'];

const isEmail = (value: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(value);

/** "YYYY-MM-DD" comes from the sign-up, "DD.MM.YYYY" from the edit form; the latter is served. */
export function toBirthday(value: string) {
  return value.replace(/^(\d{4})-(\d{2})-(\d{2}).*$/, '$3.$2.$1');
}

type Answer = User['custom_fields'][number];

/** Takes over the fields that were sent. Fields left out keep their value, in the address too. */
export function updateUser(world: World, member: Member, changes: Record<string, unknown>) {
  const { user } = member;
  const { address, birthday, custom_fields: answers, email, image, password, ...others } = changes;
  if (email !== undefined && email !== user.email) setEmail(world, member, String(email ?? ''));
  if (address) user.address = { ...user.address, ...address };
  if (birthday !== undefined) user.birthday = toBirthday(String(birthday ?? ''));
  if (password) setPassword(member, String(password));
  if (image) {
    const photo_url = world.saveUpload(`data:image/jpeg;base64,${image}`);
    user.photos = [{ id: Date.now(), order: 1, photo_url }];
  }
  for (const answer of (answers as Answer[] | undefined) ?? []) setCustomField(world, user, answer);
  for (const [key, value] of Object.entries(others)) {
    if (key in user && !FIXED.includes(key)) Object.assign(user, { [key]: value });
  }
}

function setEmail(world: World, member: Member, email: string) {
  const refuse = (text: string) => {
    throw new Refusal(400, 'INVALID_FIELDS', { email: [text] });
  };
  if (!isEmail(email)) refuse('Das ist keine gültige E-Mail-Adresse.');
  if (world.memberByEmail(email)) refuse('Diese E-Mail-Adresse gehört schon zu einem Konto.');
  member.user.email = email;
  member.user.notificationpreferences.is_email_verified = false;
}

export function setPassword(member: Member, password: string) {
  member.password = password;
  member.user.has_password = true;
  member.user.allow_set_password = false;
}

function setCustomField(world: World, user: User, { key, value }: Answer) {
  const others = user.custom_fields.filter((field) => field.key !== key);
  const type = world.customFields.find((field) => field.key === key)?.type;
  user.custom_fields = [
    ...others,
    { key, value: type === 'location' ? shopValue(world, value) : value },
  ];
}

/** A shop is sent as its id and served with its name and logo. */
function shopValue(world: World, value: unknown) {
  const place = world.places.find(({ id }) => id === String(value));
  return place ? { name: place.name, id: place.id, logo: place.logo, value: place.id } : null;
}

/** What brings points when it is filled in for the first time. */
export function filledAttributes({ birthday, address }: User) {
  return {
    birthday: Boolean(birthday),
    address: Boolean(address.street && address.city && address.city_code),
  };
}

/** Pays for the first birthday and the first complete address. */
export function awardPoints(world: World, member: Member) {
  const settings = world.settings.extensions.loyalty?.attribute_points as
    | Record<string, number>
    | undefined;
  const { attribute_points: awarded } = member.user.awarded_points;
  const filled = filledAttributes(member.user);
  const messages = { birthday: 'Geburtstag eingetragen', address: 'Adresse ergänzt' };
  for (const key of ['birthday', 'address'] as const) {
    const points = settings?.[key];
    if (!points || !filled[key] || awarded[key]) continue;
    awarded[key] = true;
    book(member, { message: messages[key], activity_code: 'PROFILE', points });
  }
}
