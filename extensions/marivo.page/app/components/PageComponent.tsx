import { useSelector } from 'react-redux';
import {
  PelnaHtml,
  type PelnaHtmlProps,
} from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { connectStyle, type Style, useOnOpen } from '~/platform/kit';
import { ext } from '../const';
import { fetchAppPages } from '../state/actions';
import { getPage } from '../state/selectors';

interface Props extends Omit<PelnaHtmlProps, 'html'> {
  pageId: string;
  /** Tells the screen around it what to load, at first and whenever it is refreshed. */
  componentMounted?: (
    hasDependency: boolean,
    fetchers: { name: string; func: () => unknown }[],
  ) => void;
  style: Style;
}

/** The text of a page inside another screen. */
export function TPageComponent({ pageId, componentMounted, ...html }: Props) {
  const dispatch = useAppDispatch();
  const { info } = useSelector((state) => getPage(state, pageId));

  useOnOpen(() => {
    const load = { name: `fetchAppPages${pageId}`, func: () => dispatch(fetchAppPages()) };
    componentMounted?.(pageId !== '', [load]);
  });

  return info ? <PelnaHtml {...html} html={info} /> : null;
}

export const PageComponent = connectStyle(ext('PageComponent'))(TPageComponent);
