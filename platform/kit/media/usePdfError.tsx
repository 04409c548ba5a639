import { type ReactElement, useState } from 'react';
import { View } from '../containers';
import { Text } from '../texts';

/** Reports an error to the screen, or shows it where the document would be. */
export function usePdfError(onError?: (error: Error) => void) {
  const [message, setMessage] = useState<string>();
  const report = (error: unknown) => {
    const failure = error instanceof Error ? error : new Error(String(error));
    if (onError) onError(failure);
    else setMessage(failure.message);
  };
  const notice: ReactElement | null = message ? (
    <View styleName="fill-parent center content">
      <Text styleName="h-center">{message}</Text>
    </View>
  ) : null;
  return { report, notice };
}
