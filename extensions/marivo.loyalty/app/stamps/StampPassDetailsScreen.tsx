/*
 * Shows a stamp pass with its name, the number of stamps and the picture that fits this number.
 * The key comes from the settings of the shortcut that opened the screen. The pass is kept in
 * component state, not in the store, and its load status decides between the error view and the
 * card. Scanning happens on another screen, which gets the reload function so that a new stamp
 * shows up here.
 */
import { useState } from 'react';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { afterInteractions } from '~/platform/device/interactions';
import {
  connectStyle,
  EmptyStateView,
  RefreshControl,
  Screen,
  ScrollView,
  type Style,
  Text,
  Title,
  useOnOpen,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { fetchPointPool, type PointPool } from './fetchPointPool';
import { PointPoolImage } from './PointPoolImage';

const text = textsOf(ext('stampPassDetailsScreen'));

/**
 * The status starts as loading, so the refresh indicator shows before the first request is sent.
 * Failures end in the status and load does not reject, so callers need no error handling of their
 * own.
 */
function useStampPass(key?: string) {
  const [pass, setPass] = useState<PointPool>({});
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = async () => {
    // Without a key no request is made, and a retry ends here again.
    if (!key) {
      console.debug('Stamp pass key is not provided');
      setStatus('failed');
      return;
    }
    // Hides the card or the error view during a reload; the previous pass stays in state but is
    // not rendered until the status is loaded again.
    setStatus('loading');
    try {
      const answer = await fetchPointPool(key);
      // An answer without a name counts as no pass. The throw lands in the catch below, so it ends
      // like a failed request.
      if (!answer.name) throw new Error('no stamp pass');
      // Set before the status, so that no render sees "loaded" with the previous pass.
      setPass(answer);
      setStatus('loaded');
    } catch {
      console.debug('The stamp pass could not be loaded');
      setStatus('failed');
    }
  };
  return { pass, status, load };
}

function StampPassDetailsScreenView({ route, style }: ScreenProps & { style: Style }) {
  const { stampPassKey } = getRouteParams({ route }).shortcut?.settings ?? {};
  const { pass, status, load } = useStampPass(stampPassKey);
  // Starts the request only after running interactions. The handle it returns lets the opening
  // hook cancel a load that is still waiting.
  const reload = () => afterInteractions(load);
  useOnOpen(() => {
    const { cancel } = reload();
    return cancel;
  });

  if (status === 'failed') {
    return (
      <Screen>
        <EmptyStateView
          icon="about"
          message={text('errorMessage')}
          onRetry={load}
          retryButtonTitle={text('retryButtonText')}
        />
      </Screen>
    );
  }
  // The backend may leave out each of these fields. Without points the count reads 0, and without
  // images no picture is rendered.
  const { name, points = 0, images = [], metadata = {} } = pass;
  // The scan screen hands onDone to redeemStamp, which calls it when a stamp counts as redeemed.
  const scan = () =>
    navigateTo(ext('StampPassScanScreen'), { onDone: reload, passKey: stampPassKey });
  return (
    <Screen>
      <ScrollView
        refreshControl={
          <RefreshControl
            refreshing={status === 'loading'}
            onRefresh={load}
            style={style.refreshControl}
          />
        }
      >
        {status === 'loaded' ? (
          <View styleName="vertical h-center lg-gutter-vertical" style={{ gap: style.baseGutter }}>
            <Title styleName="h-center">{name}</Title>
            {metadata.description ? (
              <Text styleName="h-center md-gutter-horizontal">{metadata.description}</Text>
            ) : null}
            <Text styleName="h-center" testID="stampPass.count">
              {text('collectedStamps', { count: points, stamps: points })}
            </Text>
            {metadata.hide_scan_button ? null : (
              <PelnaButton
                defaultIcon="take-a-photo"
                iconName="invoice_rksv_scan"
                onPress={scan}
                testID="stampPass.scan"
              >
                <Text>{text('scanButtonText')}</Text>
              </PelnaButton>
            )}
            <PointPoolImage points={points} images={images} width={style.stampImage?.width} />
          </View>
        ) : null}
      </ScrollView>
    </Screen>
  );
}

/** A card that fills up with stamps. */
export const StampPassDetailsScreen = loginRequired(
  connectStyle(ext('StampPassDetailsScreen'))(StampPassDetailsScreenView),
);
