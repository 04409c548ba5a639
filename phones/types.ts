// What a phone is: what a scenario can do with it and find out, and what the models of its natives
// tell each other. Each part names the file that makes it.
import type { Buffer } from 'node:buffer';
import type { ClientSettings } from '../config/clientSettings';
import type { Device, Permission } from './device';
import type { ExpoClasses } from './native/binding/expo';
import type { Dispatch, Entry, Props, Size, View } from './native/tree';

/** The scenarios of a file, by their titles. */
export type Scenarios = Record<string, (phone: Phone) => Promise<void>>;

export type System = 'android' | 'ios';

export interface Phone extends Basis, Life, Opening, Hands, Incidents, Traces, Run, Natives {}

/** The phone itself, from start to start (`phone.ts`). */
export interface Basis {
  readonly os: System;
  /** The address of the stand-in server. */
  readonly server: string;
  readonly client: ClientSettings;
  readonly device: Device;
  readonly screen: Size;
  readonly disk: Disk;
  /** What the generated native project asks the system for. */
  readonly declared: Set<string>;
  /** All that went wrong: errors of the app, wrong calls of natives, promises that nobody caught. */
  problems: string[];
  /** What the scenario waits for; once it is over, nothing of it goes on. */
  waits: Set<() => string>;
  /** Why the app has restarted itself. */
  restarts: string[];
  clipboard?: string;
  /** Which native calls, such as "RNDeviceInfo.getUserAgent", are never answered. */
  isMute(call: string): boolean;
  report(kind: string, message: string): void;
  /** What the system only does for apps whose native project asks for it. */
  demand(entry: string, purpose: string): void;
  /** Puts the phone's clock forward. */
  pass(milliseconds: number): void;
  /** Sets the stand-in server, as `backend/routes/testControls.ts` knows it. */
  control(what: Control, body?: object): Promise<void>;
  stop(): Promise<void>;
}

type Control = 'reset' | 'settings' | 'faults' | `member/${string}`;

/** What stays when the app ends. */
export interface Disk {
  store: Map<string, string>;
  keychain: Map<string, string>;
  /** By their paths. */
  files: Map<string, Buffer>;
  /** What the member allows; a test may set it, as the settings of the system do. */
  granted: Partial<Record<Permission, 'granted' | 'approximate' | true>>;
  /** How often the member has refused something. */
  refusals: Partial<Record<Permission, number>>;
  /** Of web pages and of the app's own requests. */
  cookies?: string;
  /** What web pages have stored. */
  pageStorage?: string;
  /** Answers that the system keeps, by their addresses. */
  answers?: Map<string, KeptAnswer>;
  pushToken?: string;
  channels?: { id: string }[];
  googleAccount?: string;
  facebookAccount?: string;
  isAppleNameTold?: boolean;
}

export interface KeptAnswer {
  answer: Answer;
  until: number;
  varies: boolean;
  asker?: string;
}

/** What opens the app: its icon, if there is neither. */
export interface Launch {
  link?: string | null;
  message?: Message | null;
}

/** A push, as the backend sends it. */
export interface Message {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
}

/** What the system does to the app (`life.ts`). */
export interface Life {
  /** Starts the app; headless for a push on Android, without an activity. */
  start(how?: Launch & { isHeadless?: boolean }): Promise<void>;
  /** The system has ended the app, which still stands in Recents. */
  restart(how?: Launch & { isHeadless?: boolean }): Promise<void>;
  /** A link that is opened while the app runs. */
  open(link: string): Promise<void>;
  /**
   * Android ends the app's activity, keeps the script and draws the next activity with it, before
   * or after the old one has gone. iPhones do so with the app's scene.
   */
  reopen(how?: Launch & { isEarly?: boolean }): Promise<void>;
  /** The member opens the app whose script Android has started for a push. */
  openActivity(how?: Launch): Promise<void>;
  /** Waits until the app has restarted itself. */
  untilRestarted(): Promise<void>;
  turn(state: AppState): void;
  /** The app asks for a restart of its script; the process and the activity stay. */
  requestRestart(reason: string): void;
}

/** What has opened the app (`launch.ts`). */
interface Opening {
  launchedBy: Launch;
  /** Gives the push that has started the app, once in a run of the script. */
  takeLaunchMessage(): Message | null | undefined;
  /** What is opened while the app runs; Android's activity may keep it. */
  noteIntent(how: Launch): void;
}

/** Only iPhones call an app inactive: below a question of the system, and while it starts. */
type AppState = 'active' | 'inactive' | 'background';

/** What a member does and sees (`hands.ts`). Texts are found by what they say, by label or test id. */
export interface Hands {
  /** Waits for something; a thing that isn't there is false, empty or undefined. */
  until<Thing>(
    find: () => Thing | Promise<Thing>,
    what: string | (() => string),
  ): Promise<Found<Thing>>;
  /** Waits for a text. */
  see(text: string): Promise<Entry>;
  /** Waits until it is gone from the screen. */
  miss(text: string): Promise<true>;
  /** Waits until nothing moves: what still leaves would get the next press. */
  rest(): Promise<true>;
  findAll(text: string): Entry[];
  /** What can be read, and the labels of what has no text, such as icons. */
  texts(): string[];
  /** The texts of the screen in front alone. */
  top(): string[];
  /** Presses what lies in front, once it is there and reacts. */
  press(text: string): Promise<void>;
  type(field: string, text: string): Promise<void>;
  /** Takes over what the keyboard suggests: the system adds a blank, as after any word. */
  suggest(field: string, text: string): Promise<void>;
  /** Opens the system's picker for a date and chooses `device.date`. */
  pickDate(field: string): Promise<void>;
  answerAlert(button: string): Promise<void>;
  /** Android's back button; an open alert gets it alone, or else an open modal. */
  back(): Promise<void>;
  /** The way back that the system offers: Android's button, the header's on iPhones. */
  goBack(): Promise<void>;
  /** Leaves the app and comes back to it. */
  away(act?: () => unknown): Promise<void>;
  /** Holds a code before the camera; only one that runs reads it. Android shows people another text. */
  scan(raw: string, shown?: string): Promise<void>;
  /** Sends a view an event of its own, such as a scanned code. */
  happen(viewName: string, event: string, payload?: object): Promise<void>;
}

export type Found<Thing> = Exclude<Thing, false | 0 | '' | null | undefined>;

/** What else can happen (`native/models/`). */
interface Incidents {
  /** A push that arrives while the app is in front. */
  push(message: Message): void;
  /** The member taps the notification of a push. */
  tapPush(message: Message): void;
  /** A push that arrives while the app is behind, or on Android not even started. */
  pushBehind(message: Message): Promise<void>;
  /** The network is back while the member looks at the app. */
  reconnect(): void;
  /** iPhones' swipe from the left edge. */
  swipeBack(): Promise<void>;
}

/** What has left the app since its start. */
export interface Traces {
  requests: Request[];
  /** Addresses opened outside; "home", "settings" and "review" are the system's own. */
  left: string[];
  shared: Shared[];
  downloads: { name: string; mimeType: string; parentFolder: string; content: Buffer }[];
  /** For the calendar. */
  events: { title?: string; startDate: string; endDate: string }[];
  notifications: { id: string; content: { title?: string; body?: string }; trigger: unknown }[];
  /** Addresses that web views have loaded, and files of documents. */
  pages: string[];
  toasts: string[];
  /** What the system has asked the member: for a permission, or who signs in. */
  questions: string[];
  /** The open alert, which lies over everything else. */
  alert?: Alert;
  logs: string[];
}

export interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: Buffer;
}

export interface Answer {
  status: number;
  headers: Record<string, string>;
  content: Buffer;
}

export interface Shared {
  message?: string;
  url?: string;
  urls?: string[];
  filename?: string;
}

export interface Alert {
  title?: string;
  message?: string;
  buttons: { text: string; press(): void }[];
  press(button: string): void;
  /** iPhones' alert that comes back after this one. */
  below?: Alert;
  /** Android's ends without an answer. */
  dismiss?(): void;
  /** Android's back button, which not every alert obeys. */
  goBack?(): void;
}

/** The script that runs (`native/script.ts`, `life.ts`). */
interface Run {
  hasEnded: boolean;
  appState: AppState;
  /** Whether the member has left the app, and not only looks at a window of the system. */
  isAway: boolean;
  /** Whether it works on a push that has come behind it. */
  isAtWork: boolean;
  /** Android can run the script without one. */
  hasActivity: boolean;
  /** On which React draws; the last one is in front. */
  roots: number[];
  isSplashHidden: boolean;
  /** Sends the script an event of the natives. */
  emit(name: string, value: unknown): void;
  /** Calls a function that the script offers to the natives. */
  call(module: string, name: string, ...args: unknown[]): unknown;
  /** Fires what has come due while Android's timers stood still. */
  wakeTimers(): void;
  /** An error that the script hasn't caught. */
  meetError(error: unknown): void;
}

/** What the models in `native/` give each other, and scenarios that look closer. */
interface Natives {
  views: Views;
  windows: Windows;
  permissions: Permissions;
  camera: Camera;
  images: { draw(views: View[]): void };
  maps: Maps;
  webViews: WebViews;
  binding: Binding;
  /** What the system's bars take from the screen. */
  insets: Record<'top' | 'bottom' | 'left' | 'right', number>;
  /** Where the screen reader was sent. */
  readerAt?: View;
  /** Whether something still moves to its place. */
  isMoving(): boolean;
  /** Questions of the system that wait for the member. */
  openQuestions: number;
  takePhoto(): object;
  /** The answers of the stand-in server, or an error as without a network. */
  send(
    method: string,
    url: string,
    headers: Record<string, string>,
    body?: Buffer,
  ): Promise<Answer & { url: string }>;
  isLoading(): boolean;
  endRequests(): void;
  readFile(address: string): Buffer | undefined;
  /** Gives the address of the new file. */
  writeFile(content: Buffer, ending: string, folder?: string): string;
  shareFolder: string;
  pickedFolder: string;
}

/**
 * What natives answer the script, by the names of their modules (`native/models/`). `native/binding/`
 * holds the functions against those of the installed packages.
 */
export interface Models {
  turbo?: ModelsByName;
  expo?: ModelsByName;
}

export type ModelsByName = Record<string, object>;

/** `native/views.ts` */
export interface Views {
  /** All that can be seen; what lies further up comes last. */
  list(): Entry[];
  /** What a finger reaches. */
  listReachable(): Entry[];
  texts(isFrontOnly?: boolean): string[];
  /** Whether a view was there since the app's start, however briefly: `see` may look too late. */
  hasDrawn(testID: string): boolean;
  /** Tells which view has taken the touch. */
  touch(view: View): Promise<View | undefined>;
  focus(view: View): void;
  dispatch: Dispatch;
  clear(): void;
  /** What React calls to draw. */
  fabric: object;
  dom: object;
}

/** The system's own windows, and the modals of iPhones (`native/windows.ts`). */
export interface Windows {
  draw(modals: View[]): void;
  close(modal: View, outer?: View): void;
  /** A picker, a sign-in or a sheet opens, in which the member acts. */
  present<Answer>(name: string, act: () => Answer): Promise<Answer>;
  /** A question of the system; resolves when the member is back. */
  ask(): Promise<void>;
}

/** What the member allows (`native/permissions.ts`). */
export interface Permissions {
  /** Asks for all of them together, as far as the system still lets the app ask. */
  ask(...names: Permission[]): Promise<void>;
  wasRefusedOnce(name: Permission): boolean;
  /** In the words of Expo's packages. */
  describe(name: Permission): ExpoPermission;
  request(name: Permission): Promise<ExpoPermission>;
}

interface ExpoPermission {
  status: 'granted' | 'denied' | 'undetermined';
  granted: boolean;
  canAskAgain: boolean;
  expires: 'never';
}

/** `native/camera.ts` */
export interface Camera {
  draw(views: View[]): void;
  /** Whether the phone shows its mark for a camera in use. */
  isOn(): boolean;
  /** The view in front, once its camera runs. */
  findRunning(): View | undefined;
  takePicture(tag: number): object;
}

/** `native/maps.ts` */
export interface Maps {
  draw(entries: Entry[], isInWindow: (entry: Entry) => boolean): void;
  /** The markers that the member sees on the last map, with their pictures. */
  pins(): Pin[];
  press(pin: Pick<Pin, 'node'>): void;
  move(map: View, region: string, duration: number): void;
}

export interface Pin {
  node: View;
  picture?: string;
}

/** `native/pages.ts` */
export interface WebViews {
  load(view: View, url?: string): void;
  answer(mayStart: boolean, lock: number): void;
  /** The system ends the page's process, as it does behind the app. */
  end(): void;
  /** The member presses a link in the page. */
  follow(url: string): Promise<void>;
}

/** What the installed packages offer (`native/binding/`). */
export interface Binding {
  bindExpoModule(name: string, classes: ExpoClasses): object | undefined;
  listExpoModules(): string[];
  getExpoView(module: string, view?: string): { props?: object; events: string[] } | undefined;
  /** Expo only notes what is wrong, React Native fails. */
  findWrongProps(view: { viewName: string; props: Props }): { noted: string[]; failing: string[] };
  hasCommand(viewName: string, name: string): boolean;
}
