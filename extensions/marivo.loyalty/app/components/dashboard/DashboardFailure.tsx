import { RefreshControl, Screen, ScrollView, type Style } from '~/platform/kit';
import { ScreenFailure } from '../ScreenFailure';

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
      <ScreenFailure onRetry={onRetry} />
    </ScrollView>
  </Screen>
);
