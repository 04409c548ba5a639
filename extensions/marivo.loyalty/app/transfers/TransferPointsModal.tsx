/*
 * Redeems the transfer named in the route as soon as the modal opens and shows how it went. The
 * local result drives the whole view: while it is undefined there is a spinner and no way to close
 * from here, and once redeemTransfer has answered, its title and message appear with a button. A
 * new transferId on the open modal starts the same course from the beginning.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { HeaderCloseButton } from '~/extensions/trellik.navigation/app/components/header/HeaderCloseButton';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import { closeModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { connectStyle, Image, Screen, ScrollView, Spinner, type Style, Text } from '~/platform/kit';
import { ext } from '../const';
import { redeemTransfer, type TransferResult } from './redeemTransfer';

const text = textsOf(ext('transferPointsModal'));

function TransferPointsModalView({ style, ...props }: ScreenProps & { style: Style }) {
  const { navigation } = props;
  const { transferId } = getRouteParams<{ transferId?: string }>(props);
  const dispatch = useAppDispatch();
  // Settings may lack any part of this path; the success then shows its texts without an image.
  const image = useSelector(
    (state) => getPelnaSettings(state, 'u2u_transfer')?.send_points?.success_image,
  );
  // Undefined stands for a redemption that is still under way. isLoading is derived from it, so
  // the two can't disagree.
  const [result, setResult] = useState<TransferResult>();
  const isLoading = !result;

  // Runs again when loading ends, which brings the header with its close button back together with
  // the result.
  useEffect(() => {
    navigation.setOptions({
      ...composeNavigationStyles(['clear', 'noBorder']),
      headerShown: isLoading,
      headerLeft: (header: object) => <HeaderCloseButton {...header} onPress={closeModal} />,
    });
  }, [navigation, isLoading]);

  // A friend's next link may come while the result of the last one is still open.
  useEffect(() => {
    // Belongs to this run of the effect alone. When transferId changes or the modal unmounts, the
    // cleanup clears it, and a late outcome of the old link can't overwrite that of the new one.
    // The redemption itself isn't cancelled, just its display.
    let isCurrent = true;
    setResult(undefined);
    const redeem = async () => {
      await delay(1);
      const outcome = await dispatch(redeemTransfer(transferId));
      if (isCurrent) setResult(outcome);
    };
    // Not awaited, because an effect may return nothing but its cleanup.
    redeem();
    return () => {
      isCurrent = false;
    };
  }, [transferId, dispatch]);

  // Without a result the defaults give the loading title and hide the image.
  const { isRedeemed = false, title = text('loadingTitle') } = result ?? {};
  return (
    <Screen style={{ backgroundColor: style.backgroundColor }}>
      <ScrollView contentContainerStyle={style.container}>
        {isRedeemed && image ? (
          <Image
            source={{ uri: image }}
            styleName="medium-square lg-gutter-bottom"
            style={style.image}
          />
        ) : null}
        {isLoading ? <Spinner styleName="lg-gutter-bottom" /> : null}
        <Text role="heading" styleName="h-center md-gutter-bottom" style={style.title}>
          {title}
        </Text>
        <Text styleName="h-center lg-gutter-bottom lg-gutter-horizontal">
          {result?.message ?? text('loadingMessage')}
        </Text>
        {isLoading ? null : (
          <PelnaButton onPress={closeModal}>
            <Text>{text(isRedeemed ? 'successButtonText' : 'errorButtonText')}</Text>
          </PelnaButton>
        )}
      </ScrollView>
    </Screen>
  );
}

/** Redeems points that a friend has sent by link. */
export const TransferPointsModal = connectStyle(ext('TransferPointsModal'))(
  TransferPointsModalView,
);
