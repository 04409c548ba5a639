import { combineReducers, type UnknownAction } from 'redux';
import { preventStateRehydration } from '~/extensions/trellik.state/app/preventStateRehydration';
import { forceStateRehydration, RESTORE, save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import {
  AUDIO_ATTACHMENTS_SCHEMA,
  CATEGORIES_SCHEMA,
  ext,
  IMAGE_ATTACHMENTS_SCHEMA,
  VIDEO_ATTACHMENTS_SCHEMA,
} from '../const';
import {
  CLEAR_SCREEN_STATE,
  type Permission,
  SET_SCREEN_STATE,
  UPDATE_LOCATION_PERMISSION,
  UPDATE_SECOND_PROMPT,
} from './actionTypes';
import { childCategories } from './cmsCollection';

/** What a member has chosen in a list, until the app ends. */
export interface ScreenState {
  selectedCategoryId?: string;
  sortField?: string;
  sortOrder?: string;
  searchText?: string;
  /** Filters by name, as JSON. */
  activeFilter?: string;
}

/** Of these members an action has those that belong to it. */
type Action = UnknownAction & {
  permission?: Permission;
  secondPrompt?: boolean;
  screenId?: string;
  screenState?: ScreenState;
  /** What the last run has stored. */
  payload?: Record<string, { permissionStatus?: LocationPermission } | undefined>;
};

export interface LocationPermission {
  /** Absent until the member has decided. */
  permission?: Permission;
  /** Whether the way to the settings has been offered after a repeated refusal. */
  secondPrompt?: boolean;
}

function permissionStatus(
  state: LocationPermission = { secondPrompt: false },
  { type, payload, permission, secondPrompt }: Action,
): LocationPermission {
  if (type === UPDATE_LOCATION_PERMISSION) return { ...state, permission };
  if (type === UPDATE_SECOND_PROMPT) return { ...state, secondPrompt };
  return type === RESTORE ? { ...payload?.[ext()]?.permissionStatus } : state;
}

type ScreenStates = Record<string, ScreenState | undefined>;

function screenState(
  state: ScreenStates = {},
  { type, screenId, screenState }: Action,
): ScreenStates {
  if (type !== SET_SCREEN_STATE && type !== CLEAR_SCREEN_STATE) return state;
  if (screenId === undefined || screenId === null) {
    throw new Error(`Invalid action of type '${type}': invalid screenId.`);
  }
  return { ...state, [screenId]: type === SET_SCREEN_STATE ? screenState : undefined };
}

/** Content that refers to these records comes back at the next start, so they do too. */
const restored = {
  categories: storage(CATEGORIES_SCHEMA),
  images: storage(IMAGE_ATTACHMENTS_SCHEMA),
  videos: storage(VIDEO_ATTACHMENTS_SCHEMA),
  audio: storage(AUDIO_ATTACHMENTS_SCHEMA),
  childCategories: childCategories(),
};
for (const key of [...Object.keys(restored), 'permissionStatus']) save(ext(), key);

export const reducer = combineReducers({
  categories: forceStateRehydration([ext(), 'categories'], restored.categories),
  images: forceStateRehydration([ext(), 'images'], restored.images),
  videos: forceStateRehydration([ext(), 'videos'], restored.videos),
  audio: forceStateRehydration([ext(), 'audio'], restored.audio),
  childCategories: forceStateRehydration([ext(), 'childCategories'], restored.childCategories),
  permissionStatus,
  screenState: preventStateRehydration(screenState),
});
