import { CouldNotLoad, type ScreenProps, WebView } from 'kad-engine';
import { ScreenBodyTitle, ScreenWrapper, theme } from 'kad-ui-library';
import { useState } from 'react';
import { isSafeLeafletUrl } from './leafletAddresses';

export function ViewStoreLeaflet({ route, navigation }: ScreenProps<'module-profile-ViewStoreLeaflet'>) {
  const { leafletName, leafletUrl } = route.params;
  const [hasFailed, setHasFailed] = useState(false);
  const isSafe = isSafeLeafletUrl(leafletUrl);
  return (
    <ScreenWrapper backgroundColor={theme.colors.white}>
      <ScreenBodyTitle title={leafletName} fontSize={18} marginLeft={10} divider={false} />
      {isSafe && !hasFailed ? (
        <WebView
          source={{ uri: leafletUrl }}
          accessibilityLabel={leafletName}
          allowsFullscreenVideo
          startInLoadingState
          onError={() => setHasFailed(true)}
        />
      ) : (
        // An address that is refused stays refused: the way on is the list of leaflets.
        <CouldNotLoad onRetry={() => (isSafe ? setHasFailed(false) : navigation.goBack())} />
      )}
    </ScreenWrapper>
  );
}
