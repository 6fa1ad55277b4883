import { fotellaAPIRequest } from '@/core/backend/catalogue';

// What customer messaging is told. Nobody waits for these calls, and none of them fails.

/** The member has done something. */
export const { sendCustomerEvent } = fotellaAPIRequest;

/** The member sees another screen. */
export const sendChangeScreen = fotellaAPIRequest.sendChangedScreen;

/** Where push messages reach the member. */
export const updateUserDeviceID = fotellaAPIRequest.addDeviceToCustomerIO;

/** The member opened the app by a push message. */
export const sendPushEvent = fotellaAPIRequest.sendCustomerIOEvent;
export const updateUserAttributes = sendPushEvent;
