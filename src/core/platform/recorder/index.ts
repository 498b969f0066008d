import {
  AudioQuality,
  type AudioRecorder,
  IOSOutputFormat,
  type RecordingOptions,
  requestRecordingPermissionsAsync,
  useAudioRecorder,
} from 'expo-audio';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { allowRecording, takeSound } from '../audio';
import type { LocalFile } from '../upload';
import { describe } from './file';

const voice: RecordingOptions = {
  extension: '.aac',
  sampleRate: 44_100,
  numberOfChannels: 2,
  bitRate: 64_000,
  android: { outputFormat: 'aac_adts', audioEncoder: 'aac' },
  ios: {
    outputFormat: IOSOutputFormat.MPEG4AAC,
    audioQuality: AudioQuality.HIGH,
    linearPCMBitDepth: 16,
    linearPCMIsBigEndian: false,
    linearPCMIsFloat: false,
  },
  web: { mimeType: 'audio/webm', bitsPerSecond: 64_000 },
};

export type VoiceNote = {
  file: LocalFile;
  /** In milliseconds. */
  duration: number;
};

async function end(recorder: AudioRecorder) {
  await recorder.stop().catch(() => {});
  await allowRecording(false);
}

async function finish(recorder: AudioRecorder): Promise<VoiceNote | undefined> {
  const duration = Math.round(recorder.getStatus().durationMillis);
  await recorder.stop();
  return recorder.uri ? { file: await describe(recorder.uri), duration } : undefined;
}

/** Both systems pause a recorder behind a locked screen: it stays on until the result is called. */
function keepScreenOn() {
  const tag = 'voice note';
  // A browser may refuse it, or not know of it
  const isOn = activateKeepAwakeAsync(tag).then(
    () => true,
    () => false,
  );
  return () => void isOn.then(hasWorked => (hasWorked ? deactivateKeepAwake(tag) : undefined));
}

/**
 * Records one voice note at a time, up to `limit` milliseconds; there it waits. A recording ends with its screen.
 * Nothing here throws.
 */
export function useRecorder(limit: number) {
  const recorder = useAudioRecorder(voice);
  const [elapsed, setElapsed] = useState<number>();
  const isOn = useRef(false);
  const isHere = useRef(true);
  const isRecording = elapsed !== undefined;

  useEffect(() => {
    if (!isRecording) return;
    const timer = setInterval(() => {
      const now = recorder.getStatus().durationMillis;
      setElapsed(now);
      if (now >= limit && recorder.isRecording) recorder.pause();
    }, 200);
    return () => clearInterval(timer);
  }, [isRecording, recorder, limit]);

  useEffect(() => (isRecording ? keepScreenOn() : undefined), [isRecording]);

  // Before the recorder itself goes
  useLayoutEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
      if (isOn.current) void end(recorder);
      isOn.current = false;
    };
  }, [recorder]);

  return {
    /** Nothing while no recording is under way. */
    elapsed,

    /** False: the member has refused the microphone. Nothing: it could not start. */
    async start() {
      try {
        if (!(await requestRecordingPermissionsAsync()).granted) return false;
        takeSound(); // nothing of the app is to be heard in the note
        await allowRecording(true);
        await recorder.prepareToRecordAsync();
        recorder.record();
        if (!isHere.current) return void end(recorder); // left while the phone was asking
        isOn.current = true;
        setElapsed(0);
        return true;
      } catch {
        console.log('the recording could not start');
        void allowRecording(false);
        return undefined;
      }
    },

    /** Ends the recording. Nothing when there is none. */
    async stop(): Promise<VoiceNote | undefined> {
      if (!isOn.current) return undefined;
      isOn.current = false;
      const note = await finish(recorder).catch(() => undefined);
      setElapsed(undefined);
      void allowRecording(false);
      return note;
    },
  };
}
