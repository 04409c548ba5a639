/*
 * Creates the messages of an inbox, with dates counted from the moment of the call. drafts holds
 * title, text, time and what a message opens, and createMessages wraps this in the nested inbox
 * form and numbers the entries by position. Nothing sorts them, so the order of the drafts is the
 * order of the inbox.
 */
import { day, minutes } from '~/backend/data/dates';

/** A message in a member's inbox. */
export interface InboxEntry {
  /**
   * Identifies the inbox entry, not the message inside it: the first entry is 'eintrag-1' and its
   * message 'm-1'.
   */
  id: string;
  message: {
    /**
     * Comes from the position, index plus one. A draft that quotes its own id as server_message_id
     * must therefore match its place: the sixth says 'm-6', the tenth 'm-10'.
     */
    message_id: string;
    /**
     * Null for a message without a title, as in the one about the poll.
     */
    title: string | null;
    /** Plain text; the app makes links, phone numbers and addresses in it tappable. */
    text: string;
    /**
     * ISO 8601 with the zone, as day and minutes return it.
     */
    sent_at: string;
    /**
     * Without a target, metadata is an empty object, and notification_data is missing instead of
     * undefined.
     */
    metadata: { notification_data?: Record<string, unknown> };
  };
}

/**
 * The short form of a message, without ids, since createMessages assigns those.
 */
interface Draft {
  title: string | null;
  text: string;
  sentAt: string;
  /** What the message opens. */
  target?: Record<string, unknown>;
}

/**
 * A function and not a constant, so that minutes(-1) means one minute before this call and not
 * before the program started. Add a new draft at the place its time demands. Drafts after it then
 * move up by one number, and their server_message_id has to follow. The ids in the targets, such
 * as shop '202', belong to records kept elsewhere.
 */
const drafts = (): Draft[] => [
  {
    title: 'Frisch aus dem Ofen',
    text: 'Das Kürbiskernbrot ist gerade fertig geworden. Bis zehn Uhr gibt es die erste Scheibe zum Kosten.',
    sentAt: minutes(-1),
    target: { open_type: 'message_details', server_message_id: 'm-1' },
  },
  {
    title: 'Ein Kipferl wartet auf dich',
    text: 'Deine Punkte reichen für ein Frühstückskipferl. Magst du es dir gleich morgen holen?',
    sentAt: day(-1, '18:00'),
    target: { open_type: 'reward_details', reward_id: '1001' },
  },
  {
    title: 'Neue Öffnungszeiten, neue Kurse und ein Rezept',
    text: 'Liebe Brotfreunde!\n\nAb Montag sperren wir am Hauptplatz schon um 6 Uhr auf. Außerdem starten die neuen Kurse der Backschule: Alle Termine findest du auf {W}/kurse.html.\n\nUnd weil so viele gefragt haben: Das Rezept für unseren Sauerteig steht jetzt auf {W}/rezept.html.\n\nFragen? Ruf uns an unter +43 316 000012 oder schreib an hallo@tesmar.example.\n\nBis bald in der Backstube!',
    sentAt: day(-3, '09:30'),
  },
  {
    title: 'Ein Jahr lang frisches Brot',
    text: 'Das neue Gewinnspiel läuft: Drei Brotabos warten auf euch.',
    sentAt: day(-5, '12:00'),
    target: { open_type: 'sweepstake_details', reward_id: '2001' },
  },
  {
    title: null,
    text: 'Welches Brot sollen wir im Winter backen? Stimm ab!',
    sentAt: day(-8, '16:45'),
    target: { open_type: 'poll_details', poll_id: '301' },
  },
  {
    title: 'Wie war es am Lendmarkt?',
    text: 'Erzähl uns in einer Minute, wie es dir bei uns gefallen hat.',
    sentAt: day(-11, '10:10'),
    target: { open_type: 'user_rating', shop_id: '202', server_message_id: 'm-6' },
  },
  {
    title: 'Unser neuer Gastgarten',
    text: 'Sonne, Kaffee und ofenwarmes Gebäck: Schau vorbei im Café Zuckerlöffel.',
    sentAt: day(-16, '11:20'),
    target: { open_type: 'location_details', place_id: '226' },
  },
  {
    title: 'Brot nach Hause',
    text: 'Der Online-Shop liefert jetzt auch am Samstag.',
    sentAt: day(-24, '08:00'),
    target: { open_type: 'web_view', url: '{W}/shop/' },
  },
  {
    title: 'Dein Punktestand im Überblick',
    text: 'Jeder Einkauf, jede Prämie: In der Historie siehst du alles auf einen Blick.',
    sentAt: day(-33, '17:30'),
    target: { open_type: 'app_screen', screen: 'marivo.loyalty.ActivityFeedScreen', props: '{}' },
  },
  {
    title: 'Gefällt dir der Club?',
    text: 'Ein paar Sterne im App-Store helfen uns sehr.',
    sentAt: day(-47, '19:00'),
    target: { open_type: 'appstore_rating', server_message_id: 'm-10' },
  },
  {
    title: 'Petra hat dir Punkte geschickt',
    text: 'Tippe hier und sie gehören dir.',
    sentAt: day(-60, '14:14'),
    target: {
      open_type: 'modal_screen',
      screen: 'marivo.loyalty.TransferPointsModal',
      props: { transferId: 't-petra-1' },
    },
  },
];

/** Anna's inbox, newest first. */
export const createMessages = (): InboxEntry[] =>
  drafts().map(({ title, text, sentAt, target }, index) => ({
    id: `eintrag-${index + 1}`,
    message: {
      message_id: `m-${index + 1}`,
      title,
      text,
      sent_at: sentAt,
      metadata: target ? { notification_data: target } : {},
    },
  }));
