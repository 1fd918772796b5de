import type { ScrollViewProps, TextInputChangeEvent, TextProps } from 'react-native';

/** What the application asks of the phone. Each service has a form for the phone (`x.android.ts`) and one for the browser (`x.ts`). */

export type Off = () => void;

export type Device = {
  os: 'android' | 'ios';
  apiLevel?: number;
  bundleId: string;
  brand: string;
  model: string;
  systemName: string;
  systemVersion: string;
  getUniqueId(): Promise<string>;
};

/** What runs the application. On Android its dates keep the time zone in which it has started. */
export type Engine = {
  /** The phone's, as it is by now. */
  readTimeZone(): string;
  /** Begins the application anew. */
  restart(): Promise<void>;
};

export type PermissionName = 'POST_NOTIFICATIONS' | 'WRITE_EXTERNAL_STORAGE' | 'CAMERA';
export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';
export type Permissions = {
  request(
    name: PermissionName,
    rationale?: { title: string; message: string; buttonNeutral?: string; buttonNegative?: string },
  ): Promise<PermissionAnswer>;
};

/** Texts behind the biometric prompt. `get` answers null when nothing is stored or no prompt has just succeeded. */
export type SecureStore = {
  set(entry: string, text: string): Promise<void>;
  get(entry: string): Promise<string | null>;
  remove(entry: string): Promise<void>;
};

export type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';
export type Biometrics = {
  sensor(): Promise<{ available: boolean; biometryType?: BiometryType }>;
  /** "refused" when cancelled or not recognised, "locked" after too many wrong fingers. */
  prompt(options: { promptMessage: string; cancelButtonText: string }): Promise<'recognised' | 'refused' | 'locked'>;
};

export type Download = {
  /** Any HTTP status resolves, with the path at which the file can be read. Rejects with "canceled" or "network" in the message. */
  done: Promise<{ status: number; path: string; isWebPage: boolean }>;
  cancel(): void;
};

/** Text files in UTF-8, named by their full path. */
export type Files = {
  documentsDir: string;
  downloadsDir: string;
  exists(path: string): Promise<boolean>;
  mkdir(path: string): Promise<void>;
  /** In bytes; 0 for a missing file. */
  size(path: string): Promise<number>;
  readText(path: string): Promise<string>;
  writeText(path: string, text: string): Promise<void>;
  appendText(path: string, text: string): Promise<void>;
  rename(from: string, to: string): Promise<void>;
  remove(path: string): Promise<void>;
  download(options: {
    url: string;
    toPath: string;
    timeoutMs: number;
    /** `expected` is 0 or less while the server has not told the size. */
    onProgress?(received: number, expected: number): void;
  }): Download;
  /** Lists a downloaded PDF among the phone's downloads, and tells of it by a notification. */
  announce(path: string, description: string): Promise<void>;
};

/** What requests, pages and pictures have left on the phone, beside the key-value store. */
export type Traces = {
  /**
   * Goes on by itself and never fails, so nothing has to wait for it. What the user has saved among the phone's downloads
   * stays. To be called before the key-value store is cleared.
   */
  remove(): void;
};

export type Share = {
  /** A dismissed sheet may reject with "User did not share" in the message. */
  open(options: { url: string; title: string; type: string; filename: string }): Promise<void>;
};

/** Makes a PDF of a page, and gives its path in the cache; nothing where none came of it. */
export type PrintPdf = (html: string, name: string) => Promise<string | undefined>;

export type PushMessage = {
  notification?: {
    title?: string;
    body?: string;
    sound?: string;
    android?: { sound?: string; channelId?: string; channel_id?: string };
    ios?: { sound?: string };
  };
  data?: Record<string, string>;
};

export type Push = {
  /** Only iOS asks here; Android's permission is `POST_NOTIFICATIONS`. */
  requestPermission(): Promise<'authorized' | 'provisional' | 'denied'>;
  getToken(): Promise<string | null>;
  subscribeToTopic(topic: string): Promise<void>;
  unsubscribeFromTopic(topic: string): Promise<void>;
  onTokenRefresh(listener: (token: string) => void): Off;
  onMessage(listener: (message: PushMessage) => void): Off;
  onOpened(listener: (message: PushMessage) => void): Off;
  /** The message whose notification started the process; handed out once. */
  getInitial(): Promise<PushMessage | null>;
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
};

export type HapticKind = 'impactLight' | 'impactMedium' | 'notificationSuccess' | 'notificationError';

export type Keyboard = {
  /** 0 while it is hidden. */
  getHeight(): number;
  onShown(listener: (event: { height: number }) => void): Off;
  onHidden(listener: () => void): Off;
  dismiss(): void;
};

/** For a field whose text is rewritten while it is typed: systems leave the caret anywhere then. */
export type Caret = {
  positionIn(change: TextInputChangeEvent): number;
  /** Once the new text stands there. */
  place(field: TextInputChangeEvent['currentTarget'], position: number): void;
};

/** For a text that is never broken: where it is too long, its letters shrink. */
export type OneLine = Pick<TextProps, 'numberOfLines' | 'adjustsFontSizeToFit' | 'onLayout'>;

/** Properties that make a text tell in how many lines it has been laid out. */
export type LaidOutLines = (
  lineHeight: number,
  onLines: (lines: number) => void,
) => Pick<TextProps, 'onTextLayout' | 'onLayout'>;

/** Properties that make a list tell when the user begins to move it. */
export type WhenDragged = (onDrag: () => void) => Pick<ScrollViewProps, 'onScrollBeginDrag' | 'onTouchMove'>;

/** A `ref` for every modal: in a browser the toolkit puts a second dialog, without a name, around the card's own. */
export type ModalLayer = ((layer: unknown) => (() => void) | undefined) | undefined;

export type Links = {
  /** Rejects when nothing on the phone opens the address. */
  openURL(url: string): Promise<void>;
  openSettings(): Promise<void>;
};

export type DateTimePicker = {
  /** Changes the day or the time of day of `value`, to the minute. Answers null when dismissed. The bounds are days. */
  pick(options: { mode: 'date' | 'time'; value: Date; minimumDate?: Date; maximumDate?: Date }): Promise<Date | null>;
};

/** A photo or another file that the user has chosen, for as long as the application runs. */
export type PickedFile = { uri: string; name: string; type: string };

export type PhotoOptions = {
  /** The user may cut out what matters. */
  crops?: boolean;
  /** A larger picture is shrunk to fit into these pixels. */
  width?: number;
  height?: number;
  /** From 0 to 1; the lower, the smaller the file. */
  quality?: number;
};

export type Photos = {
  /** Rejects when nothing has been taken. */
  camera(options: PhotoOptions): Promise<PickedFile>;
  /** Rejects when nothing has been picked. */
  gallery(options: PhotoOptions): Promise<PickedFile>;
};

/** Makes a file a part of what goes up. */
export type AttachFile = (body: FormData, part: string, file: PickedFile) => Promise<void>;

/** Hands the system's back button to `handler`, which answers whether it has taken the press. Open dialogs come first. */
export type OnBack = (handler: () => boolean) => Off;

/** A short notice that leaves by itself. */
export type Toast = (text: string) => void;

/** A page or a PDF within a page of the application. Only web addresses load in it: see `isWebAddress`. */
type Framed = {
  url: string;
  /** What a screen reader calls it. */
  title: string;
};

export type WebViewProps = Framed & {
  /** A page stands, or has failed. */
  onLoadEnd?: () => void;
};

/** A browser's own viewer tells of nothing but its opening. */
export type PdfViewProps = Framed & {
  onLoad?: (pageCount?: number) => void;
  onPageChange?: (page: number, pageCount: number) => void;
  /** On the phone a link that leads out of the file opens nothing by itself. */
  onPressLink?: (url: string) => void;
  onError?: (failure: unknown) => void;
};
