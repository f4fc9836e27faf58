import { phone } from '../../phone';

export type Size = { width: number; height: number };

/** Pixels in a dp. All sizes are in dp. */
export const DENSITY = 3;
/** The status bar and a navigation bar with three buttons. The app's window runs under both. */
export const SYSTEM_BARS = { top: 24, bottom: 48 };
export const USUAL_SCREEN: Size = { width: 360, height: 780 };
export const SHORT_SCREEN: Size = { width: 360, height: 640 };
/** The smallest that the phone's settings allow: they can enlarge everything, not only the font. */
export const SMALLEST_SCREEN: Size = { width: 320, height: 569 };

/** The state of a phone with the app newly installed. A restart of the app keeps it. Tests can set and read it. */
export function createDevice(network: (request: Request) => Response | Promise<Response>) {
  return {
    network,
    screen: USUAL_SCREEN,
    /** The path of a browser's address. Phones have none: a test sets it to reach a page that only an address opens. */
    pagePath: null as string | null,
    /** 35 is Android 15, 26 is Android 8. */
    apiLevel: 35,
    /** The font size in the phone's settings. */
    fontScale: 1,
    isOnline: true,
    /** The answers to these calls, such as "POST /api/request", are cut off after so many letters. */
    cutAnswer: null as { call: RegExp; after: number; connection: 'stalls' | 'breaks' } | null,
    /** The requests that left the phone. */
    sent: [] as { method: string; url: URL; body: string }[],
    files: new Map<string, Uint8Array>(),
    keystore: new Map<string, string>(),
    /** How the user answers when the app asks for a permission. */
    allows: { location: true, preciseLocation: true, camera: true, storage: true, notifications: true },
    /** Another app is using the camera. */
    isCameraInUse: false,
    sensors: ['accelerometer', 'gyroscope', 'magnetometer'],
    position: { ...phone.geolocation! },
    /** The picture files that the user picks in the gallery; the first is also what the camera takes. */
    pictures: [] as string[],
    /** The addresses that the app has handed to other apps. */
    opened: [] as string[],
    shared: [] as string[],
    clipboard: '',
    isFilmPlaying: false,
    /** The image manipulator's objects that have not been released. */
    bitmaps: new Set<object>(),
    /** The state of the push service. The device has no `playerId` until it is registered. */
    push: { appId: '', playerId: null as string | null, hasAskedPermission: false, inTray: [] as string[] },
    /** The texts of the system's alerts, which the user closes at once. */
    alerts: [] as string[],
  };
}

export type Device = ReturnType<typeof createDevice>;
