/*
 * Shows either the list or a single page, as the address's query says. The address is the only
 * state: open() writes it, a popstate event tells the subscription, and Gallery reads page and
 * theme from it again.
 */
import { useMemo, useSyncExternalStore } from 'react';
import { StyleProvider } from '~/platform/kit';
import { GalleryIndex } from './GalleryIndex';
import * as pages from './pages';
import { Surroundings } from './Surroundings';
import { createStyle, type ThemeName } from './themes';

/**
 * Gives a string, which React can compare by value between reads. A new URLSearchParams object
 * would look like a change each time.
 */
const readAddress = () => window.location.search;

function listenToAddress(listener: () => void) {
  window.addEventListener('popstate', listener);
  return () => window.removeEventListener('popstate', listener);
}

function open(page: string, theme: ThemeName) {
  // Spreading false adds nothing, so the light theme leaves no trace: "?gallery=Button".
  const query = new URLSearchParams({ gallery: page, ...(theme === 'dark' && { theme }) });
  window.history.pushState(null, '', `?${query}`);
  // pushState fires no popstate by itself; without this event the view would stay as it was.
  window.dispatchEvent(new PopStateEvent('popstate'));
}

/**
 * Every component in every variant. The address names the page and the theme,
 * "?gallery=Button&theme=dark", and the browser's back button leads to the list.
 */
export default function Gallery() {
  const address = new URLSearchParams(useSyncExternalStore(listenToAddress, readAddress));
  const theme: ThemeName = address.get('theme') === 'dark' ? 'dark' : 'light';
  const style = useMemo(() => createStyle(theme), [theme]);
  // An empty, missing or unknown name finds no page, and the list is shown instead. "Button" looks
  // for the export "ButtonPage".
  const Page = Object.entries(pages).find(
    ([name]) => name === `${address.get('gallery')}Page`,
  )?.[1];

  return (
    <StyleProvider style={style}>
      {Page ? (
        <Surroundings>
          <Page />
        </Surroundings>
      ) : (
        <GalleryIndex
          names={Object.keys(pages).map((name) => name.replace(/Page$/, ''))}
          onOpen={(name) => open(name, theme)}
          onThemeChange={() => open('', theme === 'dark' ? 'light' : 'dark')}
        />
      )}
    </StyleProvider>
  );
}
