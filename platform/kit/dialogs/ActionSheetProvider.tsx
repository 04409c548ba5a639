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
import { ActionSheet, type ActionSheetOptions } from './ActionSheet';
import { showSystemActionSheet } from './showSystemActionSheet';

type OnSelect = (index: number) => void;

export interface ActionSheetProps {
  /** Answers with the position of the chosen option; dismissal is the cancel option. */
  showActionSheetWithOptions: (options: ActionSheetOptions, onSelect: OnSelect) => void;
}

const ActionSheetContext = createContext<ActionSheetProps | null>(null);

/** Stands around everything that shows action sheets; its child fills the space. */
export function ActionSheetProvider({ children }: { children?: ReactNode }) {
  const [options, setOptions] = useState<ActionSheetOptions>();
  const [isVisible, setIsVisible] = useState(false);
  const waiting = useRef<OnSelect>(undefined);

  const sheet = useMemo<ActionSheetProps>(
    () => ({
      showActionSheetWithOptions(next, onSelect) {
        if (showSystemActionSheet(next, onSelect)) return;
        waiting.current = onSelect;
        setOptions(next);
        setIsVisible(true);
      },
    }),
    [],
  );

  const select = (index: number) => {
    const onSelect = waiting.current;
    waiting.current = undefined;
    setIsVisible(false);
    onSelect?.(index);
  };

  return (
    <ActionSheetContext value={sheet}>
      <View style={styles.fill}>{children}</View>
      {options ? <ActionSheet {...options} isVisible={isVisible} onSelect={select} /> : null}
    </ActionSheetContext>
  );
}

export function useActionSheet(): ActionSheetProps {
  const sheet = useContext(ActionSheetContext);
  if (!sheet) throw new Error('useActionSheet needs an ActionSheetProvider around it.');
  return sheet;
}

/** Gives a component `showActionSheetWithOptions` as a prop. */
export function connectActionSheet<Props extends ActionSheetProps>(
  Component: ComponentType<Props>,
): ComponentType<Omit<Props, keyof ActionSheetProps>> {
  const Connected = (props: Omit<Props, keyof ActionSheetProps>) => (
    <Component {...({ ...props, ...useActionSheet() } as Props)} />
  );
  Connected.displayName = `WithActionSheet(${Component.displayName || Component.name})`;
  return Connected;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
