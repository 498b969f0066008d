import type { AudioPlayer, AudioStatus } from 'expo-audio';
import { useSyncExternalStore } from 'react';

export type Track = {
  id: string | number;
  url: string;
  title: string;
  artist: string;
  album: string;
  genre?: string;
};

/** "none": the queue is empty. "ended": the last track has played to its end and is still there. */
export type PlaybackState =
  'none' | 'loading' | 'ready' | 'playing' | 'paused' | 'stopped' | 'ended' | 'error';

/** What the shared player does: times in seconds, the duration 0 until it is known. */
export type Playing = { state: PlaybackState; track?: Track; position: number; duration: number };

const nothing: Playing = { state: 'none', position: 0, duration: 0 };

let now = nothing;
let waiting: Track[] = [];
let player: AudioPlayer | undefined;
let isPlayWanted = false;
const listeners = new Set<() => void>();

function change(next: Playing) {
  now = next;
  for (const listener of listeners) listener();
}

/** The package comes with the first track, and with it the rules of the device's sound. */
let audio: typeof import('expo-audio') | undefined;
async function prepare() {
  if (audio) return audio;
  const loaded = await import('expo-audio');
  await loaded.setAudioModeAsync(soundRules).catch(() => console.log('the audio settings were refused'));
  return (audio ??= loaded);
}

const soundRules = {
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  interruptionMode: 'doNotMix',
  allowsRecording: false,
  shouldRouteThroughEarpiece: false,
} as const;

/** An iPhone plays softly while it may record: allow it for the time of a recording only. */
export async function allowRecording(allowsRecording: boolean) {
  const { setAudioModeAsync } = await prepare();
  await setAudioModeAsync({ ...soundRules, allowsRecording }).catch(() => {});
}

async function load(track: Track) {
  change({ ...nothing, state: 'loading', track });
  const { createAudioPlayer } = audio ?? (await prepare());
  if (now.track !== track) return;
  const own = createAudioPlayer(track.url, { updateInterval: 250 });
  player = own;
  own.addListener('playbackStatusUpdate', status => own === player && follow(own, status));
  if (isPlayWanted) start(own, track);
}

/** Plays with the lock screen's controls: the package answers them itself. */
function start(own: AudioPlayer, { title, artist, album }: Track) {
  own.setActiveForLockScreen(
    true,
    { title, artist, albumTitle: album },
    { showSeekBackward: true, showSeekForward: true },
  );
  own.play();
}

function follow(own: AudioPlayer, status: AudioStatus) {
  const position = status.currentTime;
  const duration = status.duration || now.duration;
  if (status.didJustFinish) {
    const next = waiting.shift();
    if (!next) return change({ ...now, state: 'ended', position: duration, duration });
    release();
    return void load(next);
  }
  change({ ...now, state: stateOf(own, status), position, duration });
}

function stateOf(own: AudioPlayer, status: AudioStatus): PlaybackState {
  if (status.error) return 'error';
  if (own.playing) return 'playing';
  if (!own.isLoaded) return now.state === 'error' ? 'error' : 'loading';
  if (now.state === 'playing') return 'paused';
  return now.state === 'loading' ? (isPlayWanted ? 'loading' : 'ready') : now.state;
}

function release() {
  player?.clearLockScreenControls();
  player?.remove();
  player = undefined;
}

/** The app's one audio player: whoever plays a sound of the programme plays it here, so that one plays at a time. */
export const sharedPlayer = {
  now: () => now,

  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  /** Adds a track to the queue's end; it plays when `play` is called, or after the tracks before it. */
  async add(track: Track) {
    if (now.track) waiting.push(track);
    else await load(track);
  },

  play() {
    if (!now.track) return;
    isPlayWanted = true;
    if (!player) return;
    if (now.state === 'ended') void player.seekTo(0);
    start(player, now.track);
  },

  pause() {
    isPlayWanted = false;
    player?.pause();
  },

  /** Pauses and goes back to the start; the track stays in the queue. */
  stop() {
    if (!now.track) return;
    sharedPlayer.pause();
    void player?.seekTo(0);
    change({ ...now, state: 'stopped', position: 0 });
  },

  /** Stops and empties the queue. */
  reset() {
    waiting = [];
    isPlayWanted = false;
    release();
    if (now !== nothing) change(nothing);
  },

  async seekTo(seconds: number) {
    const position = Math.max(0, Math.min(seconds, now.duration || seconds));
    if (now.track) change({ ...now, position, state: now.state === 'ended' ? 'paused' : now.state });
    await player?.seekTo(position);
  },

  seekBy: (seconds: number) => sharedPlayer.seekTo(now.position + seconds),
};

/** Draws a widget anew whenever the shared player's state or position changes. */
export const useSharedPlayer = () =>
  useSyncExternalStore(sharedPlayer.subscribe, sharedPlayer.now, sharedPlayer.now);
