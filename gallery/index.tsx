import { useMemo, useState } from 'react';
import { StyleProvider } from '~/platform/kit';
import { GalleryIndex } from './GalleryIndex';
import * as pages from './pages';
import { Surroundings } from './Surroundings';
import { createStyle, type ThemeName } from './themes';

const address = new URLSearchParams(window.location.search);

const openInAddress = (page: string, theme: ThemeName) => {
  const query = new URLSearchParams({ gallery: page, ...(theme === 'dark' && { theme }) });
  window.history.replaceState(null, '', `?${query}`);
};

/**
 * Every component in every variant. The address opens a page and a theme directly:
 * "?gallery=Button&theme=dark".
 */
export default function Gallery() {
  const [{ page, theme }, setPlace] = useState({
    page: address.get('gallery') ?? '',
    theme: (address.get('theme') === 'dark' ? 'dark' : 'light') as ThemeName,
  });
  const open = (nextPage: string, nextTheme = theme) => {
    openInAddress(nextPage, nextTheme);
    setPlace({ page: nextPage, theme: nextTheme });
  };
  const style = useMemo(() => createStyle(theme), [theme]);
  const Page = Object.entries(pages).find(([name]) => name === `${page}Page`)?.[1];

  return (
    <StyleProvider style={style}>
      {Page ? (
        <Surroundings>
          <Page key={theme} />
        </Surroundings>
      ) : (
        <GalleryIndex
          names={Object.keys(pages).map((name) => name.replace(/Page$/, ''))}
          onOpen={open}
          onThemeChange={() => open('', theme === 'dark' ? 'light' : 'dark')}
        />
      )}
    </StyleProvider>
  );
}
