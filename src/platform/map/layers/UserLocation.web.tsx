/*
 * Shows the user's position in the browser as a marker. One effect follows the state of the
 * permission, and its result switches the other, which watches the position, on and off.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MapPoint } from '../../../reference/places/geo';
import { watchPosition } from '../../sensors/position';
import { MapMarker } from '../MapMarker';

/** The dot at the user's position. It never asks for the permission, but appears once that has been given elsewhere. */
export function UserLocation() {
  const [isAllowed, setAllowed] = useState(false);
  const [place, setPlace] = useState<MapPoint>();

  useEffect(() => {
    let permission: PermissionStatus | undefined;
    // Reads the state anew at each change, so the dot also disappears when the permission is
    // withdrawn.
    const follow = () => setAllowed(permission?.state === 'granted');
    // In a browser without `navigator.permissions`, nothing is asked and the dot never appears.
    navigator.permissions?.query({ name: 'geolocation' }).then((answer) => {
      permission = answer;
      permission.onchange = follow;
      follow();
    }, console.warn);
    return () => {
      if (permission) permission.onchange = null;
    };
  }, []);
  useEffect(() => (isAllowed ? watchPosition(setPlace) : undefined), [isAllowed]);

  // Both are checked, since `place` keeps the last position after the permission is withdrawn.
  if (!isAllowed || !place) return null;
  return (
    <MapMarker point={place} anchor="center">
      <View style={styles.dot} />
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  dot: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: '#FFF',
    backgroundColor: '#1FB6FF',
    boxShadow: '0 0 0 6px #1fb6ff33, 0 1px 4px #00000066',
    pointerEvents: 'none',
  },
});
