import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

/** Shows the first rows whenever a list answers another question. Gives the ref for the list. */
export function useTopOfAnswer<Item>(question?: string, ref?: Ref<FlatList<Item>>) {
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => list.current!);
  const answered = useRef(question);
  useLayoutEffect(() => {
    if (answered.current === question) return;
    answered.current = question;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [question]);
  return list;
}
