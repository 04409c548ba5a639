import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { RefreshControl, Screen, ScrollView, type Style } from '~/platform/kit';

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
      <LoadFailedView onRetry={onRetry} />
    </ScrollView>
  </Screen>
);
