import { type ComponentType, memo, type ReactNode, useRef, useState } from 'react';
import { Text, useOnOpen, View } from '~/platform/kit';
import {
  type FetchDependency,
  type GenericComponentNode,
  getGenericTreeComponent,
  type TreeComponentProps,
} from './treeComponents';

interface Props {
  components: GenericComponentNode[];
  onLoadStatusChange?: (isLoading: boolean) => void;
  /** Gets a function that runs all loads of the tree again. */
  onFetchFunctionReceived?: (refresh: () => void) => void;
  /** Shown when all components have reported that they are empty; an empty text shows nothing. */
  emptyStateText?: string;
  /** Everything else goes to each component. */
  [passed: string]: unknown;
}

const doNothing = () => {};
const HIDDEN = { display: 'none' } as const;

/** The loads that the components have announced: each name once, in the order of their coming. */
function useLoads(onLoadStatusChange: (isLoading: boolean) => void) {
  const report = useRef(onLoadStatusChange);
  report.current = onLoadStatusChange;
  const [loads] = useState(() => {
    const registered = new Map<string, FetchDependency>();
    const run = async (batch: FetchDependency[]) => {
      report.current(batch.length > 0);
      if (batch.length === 0) return;
      // A component shows by itself what became of its load.
      await Promise.allSettled(batch.map(async ({ func }) => func()));
      report.current(false);
    };
    return {
      refresh: () => {
        run([...registered.values()]);
      },
      announce: (show: boolean, dependencies: FetchDependency[] = []) => {
        if (!show || dependencies.length === 0) return;
        const batch = new Map<string, FetchDependency>();
        for (const load of dependencies) {
          if (!registered.has(load.name) && !batch.has(load.name)) batch.set(load.name, load);
        }
        for (const [name, load] of batch) registered.set(name, load);
        run([...batch.values()]);
      },
    };
  });
  return loads;
}

/** What each component has said of itself, by its path. */
function useReports() {
  const [reports, setReports] = useState<Record<string, boolean>>({});
  const reporters = useRef(new Map<string, (hasData: boolean) => void>()).current;
  const getReporter = (path: string) => {
    const known = reporters.get(path);
    if (known) return known;
    const reporter = (hasData: boolean) =>
      setReports((before) => (before[path] === hasData ? before : { ...before, [path]: hasData }));
    reporters.set(path, reporter);
    return reporter;
  };
  return { reports: Object.values(reports), getReporter };
}

function GenericTreeView({
  components,
  onLoadStatusChange = doNothing,
  onFetchFunctionReceived = doNothing,
  emptyStateText = '',
  ...passed
}: Props) {
  const { announce, refresh } = useLoads(onLoadStatusChange);
  const { reports, getReporter } = useReports();

  useOnOpen(() => {
    onFetchFunctionReceived(refresh);
    return () => onFetchFunctionReceived(doNothing);
  });

  const drawNode = (node: GenericComponentNode, index: number, parent = ''): ReactNode => {
    const { name, props, id } = node ?? {};
    const Component: ComponentType<TreeComponentProps> | undefined = getGenericTreeComponent(
      name ?? '',
    );
    if (!Component) return null;
    const path = `${parent}${parent && '.'}${index}.${name}`;
    const { children, ...own } = props ?? {};
    return (
      <Component
        key={path}
        testID={id ?? ''}
        {...passed}
        {...own}
        componentMounted={announce}
        reportData={getReporter(path)}
      >
        {drawChildren(children, path)}
      </Component>
    );
  };

  const drawChildren = (children: unknown, path: string) => {
    if (Array.isArray(children))
      return children.map((child, index) => drawNode(child, index, path));
    return typeof children === 'object' && children !== null
      ? drawNode(children, 0, path)
      : undefined;
  };

  if (components.length === 0) return null;
  const isEmpty =
    reports.length > 0 && reports.length === components.length && !reports.includes(true);
  return (
    <>
      {isEmpty && emptyStateText ? (
        <Text styleName="h-center lg-gutter-top">{emptyStateText}</Text>
      ) : null}
      {/* An empty tree stays mounted: its components may still load something. */}
      <View style={isEmpty ? HIDDEN : undefined}>
        {components.map((node, index) => drawNode(node, index))}
      </View>
    </>
  );
}

/** Draws components as a configuration lists them, and runs the loads that they need. */
export const GenericTree = memo(GenericTreeView);
