/*
 * Shows one sweepstake with its pictures, the member's state, the requirements and, where entry is
 * by hand, a button. The screen takes a record or an id from the route or its configuration and
 * passes both to useReward, which supplies the reward and its loading state. Only when a reward is
 * there does Sweepstake draw it; until then the screen shows a spinner, a retry view or a notice.
 * Pressing the button first asks for confirmation, then dispatches the entry. The whole screen is
 * wrapped in loginRequired.
 */
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { selectScreenConfig } from '~/extensions/marivo.auth/app/state/selectors';
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { dispatchRewardViewEvent } from '~/extensions/marivo.pelnova/app/services/optionalAnalytics';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useLeaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { os } from '~/platform/device/system';
import {
  Caption,
  connectStyle,
  Divider,
  EmptyStateView,
  Screen,
  ScrollView,
  Spinner,
  type Style,
  Text,
  Title,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { BountyImageSwiper } from '../rewards/details/BountyImageSwiper';
import { RewardRequirements } from '../rewards/details/RewardRequirements';
import { getRequirementsForSweepstake } from '../rewards/details/requirements';
import { useReward } from '../rewards/useReward';
import { getCustomerRelationship } from '../state/selectors';
import type { Bounty } from '../state/types';
import { confirmParticipation, participate } from './participate';

const text = textsOf(ext());

function Ranking({ sweepstake: { cr_rank: rank, ranks = 0 } }: { sweepstake: Bounty }) {
  // Without a rank there is none to tell.
  if (typeof rank !== 'number') return null;
  // Rank 3 with 10 ranks is within, rank 12 is not. Missing ranks count as 0, so a rank of 1 or
  // more is then outside and the second caption stays empty.
  const isWithinRanks = rank <= ranks;
  return (
    <View styleName="horizontal space-between v-center md-gutter-top">
      <Caption>{text('contestDetailScreen.ranking', { rank })}</Caption>
      <Caption>{isWithinRanks ? `    -    ${text('youAreParticipating')}` : ''}</Caption>
    </View>
  );
}

/**
 * Links confirmation, entry and leaving: confirmParticipation receives enter as its callback, and
 * enter dispatches through run, whose isRunning makes the button show that it is loading.
 */
function ParticipateButton({ sweepstake }: { sweepstake: Bounty }) {
  const dispatch = useAppDispatch();
  const { isRunning, run } = useSingleRun();
  const leave = useLeaveScreen();
  // leave is wrapped so that it is called without arguments, whatever participate hands to its
  // callback.
  const enter = () => run(() => dispatch(participate(sweepstake, () => leave())));
  return (
    <View styleName="md-gutter-vertical">
      <PelnaButton
        defaultIcon="add-to-cart"
        iconName="contest_participate"
        loading={isRunning}
        onPress={() => confirmParticipation(sweepstake, enter)}
        testID="contest.participate"
      >
        <Text>{text('contestDetailScreen.participateButtonText')}</Text>
      </PelnaButton>
    </View>
  );
}

/**
 * What is drawn depends on the member's state: someone who takes part sees a caption instead of
 * the requirements. The ranking needs both highscore_contest and show_ranking, the button both
 * can_participate and manual_claim.
 */
function Sweepstake({ sweepstake, style }: { sweepstake: Bounty; style: Style }) {
  const relationship = useSelector(getCustomerRelationship);
  const { is_participating: isParticipating, description } = sweepstake;
  // A theme without a title style gives two undefined values here instead of an error.
  const { fontFamily, fontWeight } = style.title ?? {};
  // Only iOS gets the disclaimer; elsewhere the empty text keeps its caption from being drawn.
  const disclaimer = os() === 'ios' ? text('iOSContestDisclaimer') : '';
  return (
    <ScrollView>
      <BountyImageSwiper bounty={sweepstake} />
      <View styleName="vertical lg-gutter">
        <Title styleName="h-center" style={[style.title, getFontStyles(fontFamily, fontWeight)]}>
          {sweepstake.name}
        </Title>
        {isParticipating ? (
          <Caption styleName="h-center sm-gutter-top">{text('youAreParticipating')}</Caption>
        ) : null}
        {sweepstake.highscore_contest && sweepstake.show_ranking ? (
          <Ranking sweepstake={sweepstake} />
        ) : null}
      </View>
      {isParticipating ? null : (
        <RewardRequirements requirements={getRequirementsForSweepstake(sweepstake, relationship)} />
      )}
      <Divider styleName="line" />
      {sweepstake.can_participate && sweepstake.manual_claim ? (
        <ParticipateButton sweepstake={sweepstake} />
      ) : null}
      {description ? <PelnaHtml html={description} /> : <Divider />}
      {disclaimer ? <Caption styleName="md-gutter">{disclaimer}</Caption> : null}
    </ScrollView>
  );
}

/**
 * Either can be missing: a caller that has the record passes it, others pass only the id.
 */
interface Params {
  bounty?: Bounty;
  bountyId?: string;
}

function ContestDetailScreenView({ route, style }: ScreenProps & { style: Style }) {
  const configured = useSelector(
    (state) => selectScreenConfig(state, 'contestDetailScreen')?.props,
  );
  // The configuration is spread last and wins: a route with bountyId '5' and a configured '9'
  // shows '9'. Either source may set just one of the two fields.
  const { bounty, bountyId } = {
    ...getRouteParams<Params>({ route }),
    ...configured,
  };
  // An empty object counts as no record. Passed on as it is, it would look like a reward without
  // id and name.
  const given: Bounty | undefined = Object.keys(bounty ?? {}).length > 0 ? bounty : undefined;
  const { reward: sweepstake, isLoaded, hasFailed, reload } = useReward(bountyId, given);

  // Remembers across redraws that the view was reported. The effect runs again whenever the
  // sweepstake object changes, for example after a reload, and would otherwise report the same
  // visit twice.
  const isReported = useRef(false);
  useEffect(() => {
    // Waits for both id and name, so a record that arrives incomplete is reported once a fuller
    // one replaces it.
    if (isReported.current || !sweepstake?.id || !sweepstake.name) return;
    isReported.current = true;
    dispatchRewardViewEvent(sweepstake.id, sweepstake.name);
  }, [sweepstake]);

  // Covers the time before an answer: a spinner, or the retry view after a failure. A reward that
  // is already there is drawn even if loading hasn't finished.
  if (!sweepstake && !isLoaded) {
    return (
      <Screen>
        {hasFailed ? (
          <LoadFailedView onRetry={reload} />
        ) : (
          <Spinner size="large" styleName="xl-gutter-top" />
        )}
      </Screen>
    );
  }
  // Without a reward at this point loading has finished, so the sweepstake is not available and
  // retrying isn't offered.
  return (
    <Screen testID="screen.contestDetails">
      {sweepstake ? (
        <Sweepstake sweepstake={sweepstake} style={style} />
      ) : (
        <EmptyStateView icon="error" message={text('contestDetailScreen.rewardNotAvailable')} />
      )}
    </Screen>
  );
}

/** One sweepstake, given as a record or by its id. */
export const ContestDetailScreen = loginRequired(
  connectStyle(ext('ContestDetailScreen'))(ContestDetailScreenView),
);
