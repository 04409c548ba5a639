/*
 * Draws the button that activates a reward or takes the activation back. The reward comes from the
 * store by its id, and `press` chooses between an explanation, a confirmation and the change
 * itself. `change` sends the request within `useSingleRun`, whose `isRunning` shows as loading,
 * then starts a reload and reports success. The view is exported apart from its styled form, so
 * that other styles can be connected to it.
 */
import { type ComponentProps, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { Alert, connectStyle, resolveVariable, type Style, View } from '~/platform/kit';
import { ButtonComponent } from '../../configured/ButtonComponent';
import { ext } from '../../const';
import { selectRewardById } from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { reloadAfterSpending } from '../reloadAfterSpending';
import { shouldShowConfirmationDialog, showActivateAlert } from './confirmation';
import { setRewardActivation } from './setRewardActivation';

interface Props {
  rewardId: string;
  /** Names the look to whoever draws the row; the style decides it. */
  type?: 'small';
  /** Laid over the button's own. */
  buttonProps?: Partial<ComponentProps<typeof ButtonComponent>>;
  /** Called when the backend has taken the change. */
  onSuccess?: () => void;
  style: Style;
}

const atBottom = { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'flex-end' };

/**
 * An activation that has consumed points can't be taken back here.
 */
const isLocked = (reward: Bounty) => Boolean(reward.is_activated && reward.consume_points);

function getLook(reward: Bounty, style: Style) {
  const { is_activateable: canActivate, is_activated: isActivated } = reward;
  // Dimmed when nothing can be done: neither activateable nor active, or locked. An active reward
  // with `consume_points` 50 gets half opacity and also the transparent background and featured
  // text colour of active ones.
  const isDimmed = (!canActivate && !isActivated) || isLocked(reward);
  return {
    container: { ...style.container, ...(isDimmed && { opacity: 0.5 }) },
    button: { ...style.button, ...(isActivated && { backgroundColor: 'transparent' }) },
    text: { ...style.text, ...(isActivated && { color: resolveVariable('featuredColor') }) },
  };
}

export function ActivateRewardButtonView({
  rewardId,
  buttonProps,
  onSuccess = () => undefined,
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const reward = useSelector((state) => selectRewardById(state, rewardId));
  const { isRunning, run } = useSingleRun();
  // The press is run only after interactions, when the reward may have changed. The ref gives it
  // the one drawn last instead of the one from the render that was touched.
  const drawn = useRef(reward);
  drawn.current = reward;
  // Stands after the hooks, which must run even while the store doesn't have the reward.
  if (!reward) return null;

  const change = (isActivated: boolean) =>
    run(async () => {
      const isDone = await dispatch(setRewardActivation(reward, isActivated));
      // Also after a failure: only the answer may have been lost.
      dispatch(reloadAfterSpending(reward));
      // The reload has only been started at this point; `onSuccess` can't count on fresh data.
      if (isDone) onSuccess();
    });

  const press = () => {
    const current = drawn.current;
    if (!current) return;
    // Has to come before the next check, since a locked reward is activated as well. The button
    // stays enabled for it, so a press can explain why nothing changes.
    if (isLocked(current)) {
      Alert.alert(
        I18n.t(ext('couponReward.errors.title')),
        I18n.t(ext('couponReward.errors.deactivation')),
      );
    } else if (current.is_activated) {
      // Taking back asks for no confirmation; only activating may.
      change(false);
    } else if (current.is_activateable) {
      if (shouldShowConfirmationDialog(current)) showActivateAlert(current, () => change(true));
      else change(true);
    }
  };

  return (
    <View style={[atBottom, style.wrapper]}>
      <ButtonComponent
        text={I18n.t(
          ext(reward.is_activated ? 'couponReward.deactivate' : 'couponReward.activate'),
        )}
        disabled={!reward.is_activateable && !reward.is_activated}
        loading={isRunning}
        onPress={() => afterInteractions(press)}
        style={getLook(reward, style)}
        testID={`reward.activate.${rewardId}`}
        {...buttonProps}
      />
    </View>
  );
}

/** Activates a reward on the member's account, or takes that back. */
export const ActivateRewardButton = connectStyle(ext('ActivateRewardButton'))(
  ActivateRewardButtonView,
);
