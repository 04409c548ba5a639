import { useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  generateFilterKey,
  NO_FILTER_KEY,
} from '~/extensions/marivo.pelnova/app/services/generateFilterKey';
import { showArrived } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useLeaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import type { AppAction, AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert, useComeback, useOnOpen } from '~/platform/kit';
import { ext } from '../const';
import { fetchCmsModelInstances } from '../state/actions';
import { getCmsModel, getCmsModelInstance } from '../state/selectors';
import type { CmsModelField, CmsModelInstance } from '../state/types';
import { type EntryValues, getEntryData, getEntryValues } from './entryForm';
import { getLoadState } from './getLoadState';

const NO_FIELDS: CmsModelField[] = [];

interface Options {
  cmsModelKey: string;
  /** The filter of the list that led here. */
  activeFilter?: string;
  /** The entry to edit, as the list knew it; absent: a new one. */
  instance?: CmsModelInstance;
  /** Group of the screen's texts. */
  texts: 'cmsCreateScreen' | 'cmsEditScreen';
  /**
   * The action that sends the entry. It may give false when nobody knows yet whether it has
   * arrived, and call `onLate` when it has.
   */
  save: (data: Record<string, unknown>, onLate: () => void) => AppAction;
}

/** The entered values of an entry, and the ways to send them; success leads back to the list. */
export function useEntryForm({
  cmsModelKey,
  activeFilter,
  instance: listed,
  texts,
  save,
}: Options) {
  const dispatch = useAppDispatch();
  const leaveScreen = useLeaveScreen();
  const model = useSelector((state) => getCmsModel(state, cmsModelKey));
  const fields = model.definition?.fields ?? NO_FIELDS;
  const findInstance = (state: unknown) =>
    listed && (getCmsModelInstance(state, listed.id) ?? listed);
  const instance = useSelector(findInstance);
  // Fields and entry may come later than the form; only what the member changes is kept.
  const stored = useMemo(() => getEntryValues(fields, instance), [fields, instance]);
  const [changes, setChanges] = useState<EntryValues>({});
  const values = { ...stored, ...changes };
  const latestChanges = useRef(changes);
  latestChanges.current = changes;
  const { isRunning: isSending, run } = useSingleRun();
  const text = textsOf(ext(texts));

  /** The entry may have been changed on another phone. */
  const loadInstance = async () => listed && dispatch(fetchCmsModelInstances(cmsModelKey));
  const refresh = () => {
    loadInstance().catch(() => console.debug('The entry is loaded before it is saved'));
  };
  useOnOpen(refresh);
  useComeback(refresh, listed !== undefined);

  function reloadList() {
    const isFiltered = generateFilterKey(activeFilter) !== NO_FILTER_KEY;
    for (const query of isFiltered ? [{}, { filter: activeFilter }] : [{}]) {
      // The list shows a failure itself.
      dispatch(fetchCmsModelInstances(cmsModelKey, query)).catch(() => undefined);
    }
  }

  function finish() {
    if (cmsModelKey) reloadList();
    leaveScreen();
  }

  /** Runs a write; its failure is told with the texts of the given keys. */
  const send = (action: AppAction, failure: { title: string; message: string }) =>
    run(async () => {
      try {
        if ((await dispatch(action)) !== false) finish();
      } catch (error) {
        console.warn('The entry could not be written', error);
        Alert.alert(text(failure.title), text(failure.message));
      }
    });

  /** What is sent; nothing when something is missing, which the member has been told. */
  function getData(current?: CmsModelInstance) {
    const entered = { ...getEntryValues(fields, current), ...changes };
    const data = getEntryData(fields, entered, current);
    if (!data) Alert.alert(text('formInvalidTitle'), text('formInvalidMessage'));
    return data;
  }

  function submit() {
    if (!getData(instance)) return;
    const onLate = () => {
      if (latestChanges.current === changes) {
        // Should the form stay behind another screen, it must not send the same once more.
        setChanges({});
        finish();
        return;
      }
      // What the member has entered since stays.
      reloadList();
      showArrived();
    };
    const saveChanges = async (_: AppDispatch, getState: () => object) => {
      // All of the entry is sent: what was changed elsewhere meanwhile must stay.
      await loadInstance();
      const data = getData(findInstance(getState()));
      return data ? dispatch(save(data, onLate)) : false;
    };
    send(saveChanges, { title: 'errorTitle', message: 'errorMessage' });
  }

  return {
    model,
    fields,
    values,
    change: (key: string, value: unknown) => setChanges((old) => ({ ...old, [key]: value })),
    isLoading: isSending || getLoadState(model).loading,
    isReady: getLoadState(model).ready,
    text,
    submit,
    send,
  };
}

export type EntryForm = ReturnType<typeof useEntryForm>;
