/*
 * Lets any component below the provider ask for an action sheet and get one answer. The provider
 * first offers the request to the system's sheet and draws its own only if that declines. The hook
 * adds the tie to the screen: when the asking screen loses focus, its sheet is closed.
 */
import { NavigationContext } from '@react-navigation/native';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { os } from '~/platform/device/system';
import { ActionSheet, type ActionSheetOptions } from './ActionSheet';
import { showSystemActionSheet } from './showSystemActionSheet';
import { ModalPlaceContext } from './useModalTurn';

type OnSelect = (index: number) => void;

export interface ActionSheetProps {
  /** Answers with the position of the chosen option; dismissal is the cancel option. */
  showActionSheetWithOptions: (options: ActionSheetOptions, onSelect: OnSelect) => void;
}

/** Gives what closes the sheet without a choice. */
type OpenActionSheet = (options: ActionSheetOptions, onSelect: OnSelect) => () => void;

const ActionSheetContext = createContext<OpenActionSheet | null>(null);

/** Stands around everything that shows action sheets; its child fills the space. */
export function ActionSheetProvider({ children }: { children?: ReactNode }) {
  // Stays set after the sheet has closed, so that the content is still there while it moves out.
  // Until the first request nothing is mounted.
  const [options, setOptions] = useState<ActionSheetOptions>();
  const [isVisible, setIsVisible] = useState(false);
  // A ref, because it must be empty at once: state would change only with the next draw, and a
  // quick second press would be answered too.
  const waiting = useRef<OnSelect>(undefined);

  // Made once, so the context value stays the same and opening a sheet does not redraw those who
  // use it.
  const { open, select } = useMemo(() => {
    const select = (index?: number) => {
      const onSelect = waiting.current;
      // Cleared and hidden before the callback runs, since the callback may open the next sheet,
      // whose own callback and visibility would be lost in the other order.
      waiting.current = undefined;
      setIsVisible(false);
      if (index !== undefined) onSelect?.(index);
    };
    const open: OpenActionSheet = (next, onSelect) => {
      const closeSystemSheet = showSystemActionSheet(next, onSelect);
      if (closeSystemSheet) return closeSystemSheet;
      waiting.current = onSelect;
      setOptions(next);
      setIsVisible(true);
      // With a cancel option at 2, closing answers 2; with none, the index is undefined and the
      // sheet leaves without an answer.
      return () => select(next.cancelButtonIndex);
    };
    return { open, select };
  }, []);

  return (
    <ActionSheetContext value={open}>
      <View style={styles.fill}>{children}</View>
      {options ? <ActionSheet {...options} isVisible={isVisible} onSelect={select} /> : null}
    </ActionSheetContext>
  );
}

export function useActionSheet(): ActionSheetProps {
  const open = useContext(ActionSheetContext);
  // Read from the context directly, as there may be no navigator around; the sheet then has no
  // blur to listen for.
  const navigation = useContext(NavigationContext);
  const place = useContext(ModalPlaceContext);
  if (!open) throw new Error('useActionSheet needs an ActionSheetProvider around it.');
  return {
    showActionSheetWithOptions(options, onSelect) {
      // The answer must not come before open has returned, because stopBlur is declared only
      // below.
      const close = open(options, (index) => {
        stopBlur?.();
        onSelect(index);
      });
      // It leaves with the screen that has asked.
      const stopBlur = navigation?.addListener('blur', () => {
        // Needed here as well: without a cancel option, closing may give no answer, and the
        // listener would stay.
        stopBlur?.();
        close();
        if (os() === 'ios') place.noteLeaving();
      });
    },
  };
}

/** Gives a component `showActionSheetWithOptions` as a prop. */
export function connectActionSheet<Props extends ActionSheetProps>(
  Component: ComponentType<Props>,
): ComponentType<Omit<Props, keyof ActionSheetProps>> {
  // The function from the hook is spread last, so a prop of the same name cannot replace it.
  const Connected = (props: Omit<Props, keyof ActionSheetProps>) => (
    <Component {...({ ...props, ...useActionSheet() } as Props)} />
  );
  Connected.displayName = `WithActionSheet(${Component.displayName || Component.name})`;
  return Connected;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
