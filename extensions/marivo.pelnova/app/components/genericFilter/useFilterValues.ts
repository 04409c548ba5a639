import { useEffect, useRef, useState } from 'react';
import { getInitialValues, type Member, toFilterText } from './filterValues';
import type { FilterDefinition } from './types';

/** Without a pause in typing, the list would load anew at every key. */
const PAUSE = 1000;

interface Options {
  definitions: FilterDefinition[];
  member: Member;
  /** Reports after each change by itself. */
  reportsChanges: boolean;
  onReport: (filterText: string) => void;
}

/** Keeps what the member has chosen, and reports it. */
export function useFilterValues({ definitions, member, reportsChanges, onReport }: Options) {
  const [values, setValues] = useState(() => getInitialValues(definitions, member));
  const [isChanged, setIsChanged] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A report out of the timer tells what holds then, even when the panel has been closed.
  const latest = useRef({ values, definitions, onReport });
  latest.current = { ...latest.current, definitions, onReport };

  const keep = (next: typeof values) => {
    latest.current.values = next;
    setValues(next);
  };
  const report = () => {
    clearTimeout(timer.current);
    setIsChanged(false);
    latest.current.onReport(toFilterText(latest.current.values, latest.current.definitions));
  };

  // The list needs a filter from the start.
  useEffect(report, []);

  return {
    values,
    isChanged,
    report,
    change: (filter: FilterDefinition, value: unknown) => {
      keep({ ...latest.current.values, [filter.attribute]: value });
      setIsChanged(true);
      if (!reportsChanges) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(report, PAUSE);
    },
    reset: () => {
      keep(getInitialValues(definitions, member));
      report();
    },
  };
}
