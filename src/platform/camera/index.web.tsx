import jsQR from 'jsqr';
import {useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {QrCodeCameraProps} from './types';

export type {QrCodeCameraProps} from './types';

const LOOKS_PER_SECOND = 5;

/** Longer side of the searched picture; more pixels cost time and find no more codes. */
const SEARCHED_SIDE = 640;

function readCode(video: HTMLVideoElement, canvas: HTMLCanvasElement): string | undefined {
  const scale = Math.min(1, SEARCHED_SIDE / Math.max(video.videoWidth, video.videoHeight));
  canvas.width = Math.round(video.videoWidth * scale);
  canvas.height = Math.round(video.videoHeight * scale);
  const context = canvas.getContext('2d', {willReadFrequently: true});
  if (!context || canvas.width === 0) {
    return undefined;
  }
  context.drawImage(video, 0, 0, canvas.width, canvas.height);
  const {data, width, height} = context.getImageData(0, 0, canvas.width, canvas.height);
  return jsQR(data, width, height)?.data;
}

const stop = (stream: MediaStream) => stream.getTracks().forEach(track => track.stop());

export function QrCodeCamera({isScanning, onCode, onFailure, testID, style}: QrCodeCameraProps) {
  const picture = useRef<HTMLVideoElement>(null);

  const reportFailure = useEffectEvent(() => onFailure?.());
  useEffect(() => {
    const video = picture.current;
    let isLeft = false;
    let openStream: MediaStream | undefined;
    const start = async () => {
      const stream = await navigator.mediaDevices.getUserMedia({video: {facingMode: 'environment'}});
      if (isLeft || !video) {
        stop(stream);
        return;
      }
      openStream = stream;
      video.srcObject = stream;
      await video.play();
    };
    start().catch(() => !isLeft && reportFailure());
    return () => {
      isLeft = true;
      if (openStream) {
        stop(openStream);
      }
    };
  }, []);

  const look = useEffectEvent((canvas: HTMLCanvasElement) => {
    const code = picture.current && readCode(picture.current, canvas);
    // The decoder takes some patterns for a code without a text.
    if (code) {
      onCode(code);
    }
  });
  useEffect(() => {
    if (!isScanning) {
      return;
    }
    const canvas = document.createElement('canvas');
    const timer = setInterval(() => look(canvas), 1000 / LOOKS_PER_SECOND);
    return () => clearInterval(timer);
  }, [isScanning]);

  return (
    <View testID={testID} style={[styles.view, style]}>
      <video ref={picture} muted playsInline style={PICTURE_STYLE} />
    </View>
  );
}

const PICTURE_STYLE = {width: '100%', height: '100%', objectFit: 'cover'} as const;

const styles = StyleSheet.create({view: {overflow: 'hidden'}});
