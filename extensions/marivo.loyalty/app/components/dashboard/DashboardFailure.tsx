import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { EmptyStateView, RefreshControl, Screen, ScrollView, type Style } from '~/platform/kit';
import { ext } from '../../const';

interface Props {
  onRetry(): void;
  refreshStyle: Style;
}

const fill = { flexGrow: 1 };

/** Stands in for a dashboard whose data could not be loaded; a pull or a press tries again. */
export const DashboardFailure = ({ onRetry, refreshStyle }: Props) => (
  <Screen>
    <ScrollView
      contentContainerStyle={fill}
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={onRetry} style={refreshStyle} />
      }
    >
      <EmptyStateView
        icon="error"
        message={I18n.t(ext('genericListScreen.dataErrorText'))}
        onRetry={onRetry}
        retryButtonTitle={I18n.t(ext('stampPassDetailsScreen.retryButtonText'))}
      />
    </ScrollView>
  </Screen>
);
