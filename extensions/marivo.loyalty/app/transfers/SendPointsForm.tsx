/*
 * Lets a member choose an amount of points and send it. The amount is kept as text, as typed, and
 * turned into a number for each check. Pressing the button runs findSendPointsError, then either
 * shows the error or asks for confirmation, and only the confirmed press dispatches sendPoints.
 * Limits come from the settings and are passed along to the checks, the error texts and the order,
 * so all of them use the same numbers.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { AmountPicker } from '~/extensions/marivo.pelnova/app/components/AmountPicker';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert, Caption, Heading, Text, useOnOpen, View } from '~/platform/kit';
import { isValid } from '~/platform/resource-store';
import { ext } from '../const';
import { fetchCustomerRelationship } from '../state/actions';
import { getCustomerRelationship, getSendPointsSettings } from '../state/selectors';
import { sendPoints, showSendPointsError } from './sendPoints';
import {
  findSendPointsError,
  getSendPointsErrorText,
  SendPointsErrorCodes,
} from './sendPointsErrors';

const text = textsOf(ext('sendPointsScreen'));

function confirm(onConfirm: () => void) {
  Alert.alert(text('confirmDialog.title'), text('confirmDialog.text'), [
    { text: text('confirmDialog.cancel'), style: 'cancel' },
    { text: text('confirmDialog.confirm'), onPress: onConfirm },
  ]);
}

/** Chooses how many points to give away. */
export function SendPointsForm() {
  const dispatch = useAppDispatch();
  const settings = useSelector(getSendPointsSettings);
  // Each limit falls back to 1 when the settings don't give it.
  const limits = {
    minPointsToSend: settings.minimum_amount ?? 1,
    minPointsLeft: settings.minimum_points_left ?? 1,
  };
  const relationship = useSelector(getCustomerRelationship);
  const balance = relationship?.points ?? 0;
  // Worked out on the first render only. With 3 points and a minimum of 10 it starts at "3", which
  // is too low and leaves the button disabled.
  const [amount, setAmount] = useState(() => String(Math.min(balance, limits.minPointsToSend)));
  // `run` wraps the dispatch, and its flag shows the button as loading meanwhile.
  const { isRunning: isSending, run } = useSingleRun();

  useOnOpen(() => {
    if (!isValid(relationship)) dispatch(fetchCustomerRelationship());
  });

  // An emptied field counts as 0, which is below the default minimum of 1.
  const isTooLow = Number(amount) < limits.minPointsToSend;
  // The disabled button covers only the minimum; this check also takes the balance and the points
  // that must be left into account.
  const check = () => {
    const error = findSendPointsError(Number(amount), balance, limits);
    if (error) showSendPointsError(getSendPointsErrorText(error, limits));
    else confirm(() => run(() => dispatch(sendPoints(Number(amount), limits))));
  };
  // Typing more than the balance is cut down to it: 500 with 120 points becomes "120". An emptied
  // field stays empty, so that the member can type a new number.
  return (
    <View styleName="h-center lg-gutter">
      <Heading styleName="h-center md-gutter-bottom">{text('title')}</Heading>
      <Text styleName="h-center lg-gutter-bottom">{text('text')}</Text>
      <Caption>{text('input.label')}</Caption>
      <AmountPicker
        amount={amount}
        onChangeAmount={(typed) => setAmount(typed && String(Math.min(Number(typed), balance)))}
        suffixComponent={<Text>{text('input.points')}</Text>}
        accessibilityLabel={text('input.label')}
        testID="sendPoints.amount"
      />
      <Caption styleName="lg-gutter-bottom">{text('input.caption', { points: balance })}</Caption>
      <PelnaButton
        fullWidth
        loading={isSending}
        disabled={isTooLow}
        onPress={check}
        testID="sendPoints.send"
      >
        <Text>{text('button')}</Text>
      </PelnaButton>
      {isTooLow ? (
        <Caption styleName="h-center sm-gutter-top">
          {getSendPointsErrorText(SendPointsErrorCodes.BELOW_MINIMUM_REQUIRED, limits)}
        </Caption>
      ) : null}
    </View>
  );
}
