import { EmptyStateView, Screen } from '~/platform/kit';

/** Stands in for a screen that is still to come. */
export const Placeholder = () => (
  <Screen styleName="paper">
    <EmptyStateView icon="loyalty-card" />
  </Screen>
);
