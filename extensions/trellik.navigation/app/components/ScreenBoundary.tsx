import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { FailureBoundary } from '~/platform/app-builder';
import { ContentUnavailable } from './ContentUnavailable';

function FailedScreen({ retry }: { retry: () => void }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // What it failed at may have been replaced by the time the member comes back.
  useEffect(() => navigation.addListener('focus', retry), [navigation, retry]);
  return <ContentUnavailable onRetry={retry} />;
}

/** Around every screen: one that fails leaves the header, the tabs and the other screens alone. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <FailureBoundary renderFailure={(retry) => <FailedScreen retry={retry} />}>
    {children}
  </FailureBoundary>
);
