import { DefaultTheme, type Theme } from '@react-navigation/native';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getAppStyle } from '~/extensions/trellik.theme/app/state/selectors';
import { resolveVariable } from '~/platform/kit';

/** The colours that show where a screen has drawn nothing yet. */
export function useNavigationTheme(): Theme {
  const appStyle = useSelector(getAppStyle);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the variables change with the style
  return useMemo(() => {
    const { colors } = DefaultTheme;
    return {
      ...DefaultTheme,
      colors: {
        ...colors,
        background: resolveVariable('backgroundColor') ?? colors.background,
        card: resolveVariable('paperColor') ?? colors.card,
        text: resolveVariable('text.color') ?? colors.text,
        border: resolveVariable('lineColor') ?? colors.border,
        primary: resolveVariable('featuredColor') ?? colors.primary,
      },
    };
  }, [appStyle]);
}
