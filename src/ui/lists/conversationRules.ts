/** So near to the newest message, the next one comes into sight by itself. */
export const NEAR = 80;
/** How far above the field the message lies with which a conversation opens. */
export const ROOM_BELOW = 230;
