import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { loyaltyApi } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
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
import { performReload } from '../shared/performReload';

interface Result {
  status: 'LOADING' | 'REDEEMED' | 'ERROR';
  points?: number;
  errorCode?: string;
}

/** Names of the texts for the backend's refusals. */
const ERROR_TEXTS: Record<string, string> = {
  EXPIRED: 'expired',
  ALREADY_REDEEMED: 'redeemed',
  CANNOT_REDEEM_OWN_SEND_POINTS: 'ownLink',
  UNANSWERED: 'unanswered',
};

const text = textsOf(ext('transferPointsModal'));

function getTexts({ status, points = 0, errorCode = '' }: Result) {
  if (status === 'LOADING') return { title: text('loadingTitle'), message: text('loadingMessage') };
  if (status === 'REDEEMED') {
    const values = { points, count: points };
    return {
      title: text('successTitle', values),
      message: text('successMessage', values),
      button: text('successButtonText'),
    };
  }
  const name = Object.hasOwn(ERROR_TEXTS, errorCode) ? ERROR_TEXTS[errorCode] : 'error';
  return {
    title: text(`${name}Title`),
    message: text(`${name}Message`),
    button: text('errorButtonText'),
  };
}

function TransferPointsModalView({ style, ...props }: ScreenProps & { style: Style }) {
  const { navigation } = props;
  const { transferId } = getRouteParams<{ transferId?: string }>(props);
  const dispatch = useAppDispatch();
  const image = useSelector(
    (state) => getPelnaSettings(state, 'u2u_transfer')?.send_points?.success_image,
  );
  const [result, setResult] = useState<Result>({ status: 'LOADING' });
  const isLoading = result.status === 'LOADING';

  useEffect(() => {
    navigation.setOptions({
      ...composeNavigationStyles(['clear', 'noBorder']),
      headerShown: isLoading,
      headerLeft: (header: object) => <HeaderCloseButton {...header} onPress={closeModal} />,
    });
  }, [navigation, isLoading]);

  // A friend's next link may come while the result of the last one is still open.
  useEffect(() => {
    let isCurrent = true;
    setResult({ status: 'LOADING' });
    const redeem = async () => {
      await delay(1);
      const answer: Result = transferId
        ? await loyaltyApi.redeemTransferPoints(transferId)
        : { status: 'ERROR' };
      const isRedeemed = answer?.status === 'REDEEMED';
      const mayBeRedeemed = isRedeemed || answer?.errorCode === 'UNANSWERED';
      if (mayBeRedeemed) dispatch(performReload()).catch(() => undefined);
      if (isCurrent) setResult(isRedeemed ? answer : { ...answer, status: 'ERROR' });
    };
    redeem();
    return () => {
      isCurrent = false;
    };
  }, [transferId, dispatch]);

  const { title, message, button } = getTexts(result);
  return (
    <Screen style={{ backgroundColor: style.backgroundColor }}>
      <ScrollView contentContainerStyle={style.container}>
        {result.status === 'REDEEMED' && image ? (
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
        <Text styleName="h-center lg-gutter-bottom lg-gutter-horizontal">{message}</Text>
        {button ? (
          <PelnaButton onPress={closeModal}>
            <Text>{button}</Text>
          </PelnaButton>
        ) : null}
      </ScrollView>
    </Screen>
  );
}

/** Redeems points that a friend has sent by link. */
export const TransferPointsModal = connectStyle(ext('TransferPointsModal'))(
  TransferPointsModalView,
);
