import { type ComponentType, useContext } from 'react';
import { LocalizationContext } from '../services/LocalizationContext';

/**
 * Starts a screen anew when the language changes. Its texts are looked up while
 * rendering, and its content comes in the member's language too.
 */
export const withLocale = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenInLanguage(props: Props) {
    return <Screen key={useContext(LocalizationContext)} {...props} />;
  };
