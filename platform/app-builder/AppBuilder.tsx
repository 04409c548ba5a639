import {
  type ComponentType,
  createElement,
  Fragment,
  type ReactElement,
  useEffect,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { createApp } from './createApp';
import { FailureBoundary } from './FailureBoundary';
import { FailureScreen } from './FailureScreen';
import { waitForHeldWork } from './holdStart';
import { getByPriority, prepareExtensions, startExtensions, stopExtensions } from './hooks';
import { StartAnew } from './StartAnew';
import { SystemBars } from './SystemBars';
import type { App, Registry } from './types';
import { useEarlierRoots } from './useEarlierRoots';

interface Props {
  extensions: Registry;
  app: App;
}

/** The layers that the extensions draw, inside the providers that they put around them. */
function Content({ extensions, app }: Props) {
  useEffect(() => startExtensions(extensions, app), [extensions, app]);

  return useMemo(() => {
    const layers = getByPriority(extensions, 'render').map(([, render]) => render(app));
    const content = getByPriority(extensions, 'renderProvider').reduceRight<ReactElement>(
      (children, [, renderProvider]) => renderProvider(children),
      createElement(Fragment, null, ...layers),
    );
    return <SystemBars>{content}</SystemBars>;
  }, [extensions, app]);
}

/** Draws nothing until every extension is ready; the splash screen stays in front. */
function Start({ extensions, app }: Props) {
  const [isReady, setReady] = useState(false);

  // A plain effect would wait for the first paint, which shows nothing.
  useLayoutEffect(() => {
    waitForHeldWork()
      .then(() => prepareExtensions(extensions, app))
      .then(
        () => setReady(true),
        (error) =>
          // Thrown while rendering, so that the boundary shows it.
          setReady(() => {
            throw error;
          }),
      );
    return () => stopExtensions(extensions);
  }, [extensions, app]);

  return isReady && <Content extensions={extensions} app={app} />;
}

/** Turns a registry of extensions into the root component of the app. */
export class AppBuilder {
  private extensions: Registry = {};
  renderNavigationBar?: (props: object) => ReactElement;

  setExtensions(extensions: Registry) {
    this.extensions = extensions;
    return this;
  }

  setRenderNavigationBar(render: (props: object) => ReactElement) {
    this.renderNavigationBar = render;
    return this;
  }

  build(): ComponentType<App['props']> {
    const { extensions } = this;
    const ends: Promise<void>[] = [];
    return function Root(props) {
      const [app] = useState(() => createApp(extensions, props));
      const earlier = useEarlierRoots(ends);
      if (!earlier) return null;
      return (
        <FailureBoundary renderFailure={() => <FailureScreen />}>
          {earlier.length > 0 ? (
            <StartAnew earlier={earlier} />
          ) : (
            <Start extensions={extensions} app={app} />
          )}
        </FailureBoundary>
      );
    };
  }
}
