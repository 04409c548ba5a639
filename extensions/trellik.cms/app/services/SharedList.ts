import { onReturn } from '~/extensions/trellik.navigation/app/services/onReturn';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import { afterInteractions } from '~/platform/device/interactions';
import {
  copyStatus,
  getAnswer,
  getStatus,
  isAnswer,
  isBusy,
  isError,
  isInitialized,
} from '~/platform/resource-store';

export interface Wanted {
  /** The category or filter by which the records are kept. */
  selection?: string;
  /** The searches that fit; the first one is the newest. */
  searches: string[];
  /** The orders that fit. */
  orders: string[];
}

interface ListProps {
  navigation?: Navigation;
  sortField?: string;
  currentLocation?: unknown;
  checkPermissionStatus?(): unknown;
}

/** The screen that shows the list. */
interface ListScreen<Props> {
  readonly props: Readonly<Props & ListProps>;
  readonly state: Readonly<{ searchText: string }>;
  /** Loads what is missing or due, and whatever the previous props would have shown otherwise. */
  refreshInvalidContent(previous: Props, isInitial: boolean): void;
  checkPermissionStatus(): void;
}

type AnyList = Pick<SharedList, 'comeBack'>;

interface Group {
  /** The open lists, in the order in which they came to the front. */
  open: AnyList[];
  /** Who has loaded last, by selection. */
  lastToAsk: Map<string | undefined, AnyList>;
}

const groups = new Map<string, Group>();
const calmLists = new WeakMap<object, never[]>();
const UNASKED: never[] = [];
Object.freeze(UNASKED);

const atOnce = (check: () => void) => check();

/** The same rows without the load that another list has begun; they are due when it has failed. */
function withoutLoad<T>(list: T[]): T[] {
  if (!isBusy(list) && !isError(list)) return list;
  const status = { ...getStatus(list)!, busy: false, error: false };
  if (isError(list)) status.validation = 'invalid';
  const calm = calmLists.get(list) ?? copyStatus(status, [...list] as never[]);
  calmLists.set(list, calm);
  return calm;
}

/**
 * One of the lists that share what is loaded of a schema: menu entries, pushes and layers open the
 * same records in another order or with a search. Only the one that came to the front last loads by
 * itself. Else each would take the other's answer for a foreign one and ask again, without end.
 */
export class SharedList<Props = object> {
  /** What was searched for here: it shows until the next answer arrives. */
  private searched = new Set(['']);
  private stopListening?: () => void;
  private isCheckPending = false;
  /** The props of the last check; what changes while another list is in front counts later. */
  private checked?: Props;

  constructor(
    private readonly screen: ListScreen<Props>,
    private readonly schema: string,
    /** What the backend calls a search. */
    private readonly searchKey: string,
    /** Runs one check for all changes until then. */
    private readonly schedule: (check: () => void) => unknown = atOnce,
  ) {}

  private getGroup(): Group {
    const group = groups.get(this.schema) ?? { open: [], lastToAsk: new Map() };
    groups.set(this.schema, group);
    return group;
  }

  private comeToFront() {
    const group = this.getGroup();
    group.open = [...group.open.filter((list) => list !== this), this];
  }

  /** To be called when the screen has been drawn. */
  open() {
    const { navigation } = this.screen.props;
    // Once the internet is back, the lists in the tabs behind open again as well.
    const group = this.getGroup();
    if (navigation?.isFocused?.() === false) group.open.unshift(this);
    else this.comeToFront();
    this.stopListening = onReturn(navigation, () => this.comeBack());
    this.check();
    this.screen.checkPermissionStatus();
  }

  /** It is this list's turn again. */
  comeBack() {
    this.comeToFront();
    this.startOver();
    this.check();
  }

  /** To be called after each change of the screen: in front, the list loads what it needs. */
  check() {
    if (this.isCheckPending) return;
    this.isCheckPending = true;
    this.schedule(() => {
      this.isCheckPending = false;
      if (!this.isInFront()) return;
      const { checked, screen } = this;
      this.checked = screen.props;
      screen.refreshInvalidContent(checked ?? screen.props, !checked);
    });
  }

  /** Asks for the position that the order needs. */
  askForPosition({ sortField, currentLocation, checkPermissionStatus }: ListProps) {
    if (sortField === 'location' && !currentLocation) checkPermissionStatus?.();
  }

  close() {
    const group = this.getGroup();
    const wasInFront = this.isInFront();
    this.stopListening?.();
    group.open = group.open.filter((list) => list !== this);
    if (group.open.length === 0) groups.delete(this.schema);
    // No event tells the list below that a layer has closed.
    else if (wasInFront) afterInteractions(() => group.open.at(-1)?.comeBack());
  }

  isInFront(): boolean {
    return this.getGroup().open.at(-1) === this;
  }

  /** Forgets what was searched for: in another category, or after others have loaded. */
  startOver() {
    this.searched = new Set([this.screen.state.searchText]);
  }

  /** To be called with each request. */
  asks(selection: string | undefined, searchText: string) {
    this.searched.add(searchText);
    this.getGroup().lastToAsk.set(selection, this);
  }

  /**
   * The rows of `list` that answer what is wanted, and how this list's own load stands. The test
   * beside it lists the cases.
   */
  getRows<T>(list: T[], { selection, searches, orders }: Wanted): T[] {
    const fitting = this.isInFront() ? [...searches, ...this.searched] : searches;
    const question = { [this.searchKey]: fitting, sort: orders };
    const asker = this.getGroup().lastToAsk.get(selection);
    if (asker !== this) {
      const isAnswered = isInitialized(list) && isAnswer(list, question);
      if (!asker) return isAnswered || !isInitialized(list) ? list : UNASKED;
      return isAnswered ? withoutLoad(list) : UNASKED;
    }
    // After a failure another order is better than nothing, and another search is worse.
    return getAnswer(list, isError(list) ? { [this.searchKey]: searches[0] } : question);
  }
}
