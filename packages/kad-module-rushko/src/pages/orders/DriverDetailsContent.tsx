/*
 * Shows a driver's photo, name and number plate in a row. `DriverPhoto` can also be used alone; it
 * decides from the address, and from an earlier failure to load it, whether to draw the photo or
 * an outline.
 */
import { Image } from 'expo-image';
import { isConfiguredOrigin, ProfileIcon } from 'kad-engine';
import { CustomText, Fonts, theme } from 'kad-ui-library';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const { colors } = theme;

interface DriverDetailsContentProps {
  driverName?: string;
  driverLicensePlate?: string;
  driverImage?: string;
}

export function DriverDetailsContent({ driverName, driverLicensePlate, driverImage }: DriverDetailsContentProps) {
  // Spread before the other props, so the plate's own `numberOfLines` of 2 wins over the shared 1.
  const text = { numberOfLines: 1, fontColor: colors.charcoalbase };
  return (
    <View style={styles.row}>
      <DriverPhoto uri={driverImage} size={54} />
      <View style={styles.texts}>
        <CustomText {...text} value={driverName} fontSize={18} fontFamily={Fonts.OpenSansExtraBold800} />
        <CustomText {...text} value={driverLicensePlate} fontSize={14} numberOfLines={2} />
      </View>
    </View>
  );
}

/** An outline stands in for a photo that is missing, broken or not on a secure address. */
export function DriverPhoto({ uri, size }: { uri?: string | null; size: number }) {
  // Keeps the address that failed, not a mere flag: when another `uri` arrives it no longer
  // matches, and the new photo gets its try.
  const [brokenUri, setBrokenUri] = useState<string>();
  const isUsable = uri && uri !== brokenUri && (uri.startsWith('https://') || isConfiguredOrigin(uri));
  // Half the size as radius makes a circle that clips the photo. At size 54 the radius is 27 and
  // the outline is 29.7 wide.
  return (
    <View style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }]}>
      {isUsable ? (
        <Image
          source={{ uri }}
          accessibilityLabel=""
          onError={() => setBrokenUri(uri)}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <ProfileIcon width={size * 0.55} height={size * 0.55} color={colors.brindleTeal} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Room for a short name and a number plate: on a small phone what stands beside them goes under them.
  row: { flex: 1, minWidth: 170, flexDirection: 'row', alignItems: 'center', gap: 12 },
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: colors.skyLight },
  texts: { flex: 1 },
});
