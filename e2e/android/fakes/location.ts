import { type Fake, permission } from './fake';

export const location: Fake = ({ device, clock }) => ({
  requestForegroundPermissionsAsync: async () => permission(device.allows.location),
  getCurrentPositionAsync: async () => ({
    coords: { altitude: 1500, accuracy: 10, ...device.position },
    timestamp: clock.now,
  }),
});
