/** Notices of one kind: how they sound, and under which name the phone's settings list them. */
export interface NoticeChannel {
  id: string;
  name: string;
  /** The name of a sound that the build carries. */
  sound: string;
}

/** A notice that the app itself puts into the phone's list. */
export interface LocalNotice {
  title: string;
  message: string;
  channelId: string;
  sound: string;
  /** Comes back with a tap on the notice. */
  data: Record<string, unknown>;
}

/** A notice that the user tapped, whether the app or the server had sent it. */
export interface TappedNotice {
  data: Record<string, unknown>;
  /** The app was in front. */
  foreground: boolean;
}

export interface Notices {
  /** Android wants the channel before its first notice. */
  createChannel(channel: NoticeChannel): Promise<void>;
  /** Shows nothing without the permission. */
  show(notice: LocalNotice): Promise<void>;
  /** Hands over each tap once. One that came while nobody listened (it started the app, say) waits. */
  onTap(listener: (notice: TappedNotice) => void): () => void;
  /** Takes the number off the app's icon. */
  clearBadge(): Promise<void>;
}
