/*
 * Shows EmptyStateView without a retry, with a retry and its own button title, and with a retry
 * alone. It builds on Screen instead of Page because Page scrolls, and inside a ScrollView the
 * flexible areas would have no fixed height to share.
 */
import { Caption, EmptyStateView, Screen, View } from '~/platform/kit';

/**
 * Does nothing when called; the first area leaves it out to show the view without a way to retry.
 */
const retry = () => undefined;

/** Three areas of one screen, each filled by its view. */
export const EmptyStateViewPage = () => (
  <Screen>
    <View styleName="flexible paper">
      <Caption styleName="md-gutter">icon, message</Caption>
      <EmptyStateView icon="books" message="You have no rewards yet" />
    </View>
    <View styleName="flexible">
      <Caption styleName="md-gutter">title, message, onRetry, retryButtonTitle</Caption>
      <EmptyStateView
        title="No connection"
        message="Please check your network."
        onRetry={retry}
        retryButtonTitle="Try again"
      />
    </View>
    <View styleName="flexible paper">
      <Caption styleName="md-gutter">wide-subtitle, onRetry alone</Caption>
      <EmptyStateView
        icon="error"
        message="The list could not be loaded at the moment"
        styleName="wide-subtitle"
        onRetry={retry}
      />
    </View>
  </Screen>
);
