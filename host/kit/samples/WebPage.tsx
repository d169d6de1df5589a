/*
 * Shows a web page component with three sources: inline markup, an address on this same host, and
 * a string that names no page. The first one answers: its button posts a message, which is kept in
 * state and shown in the label.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { WebPage } from '@/shared/web/WebPage';
import { Sample } from '../Sample';

/**
 * The bridge carries strings, so a press turns the label into "markup, which said: Seat 12A".
 */
const markup = `<!doctype html><title>Seats</title><button onclick="window.ReactNativeWebView.postMessage('Seat 12A')">12A</button>`;

export default function WebPageSamples() {
  const [message, setMessage] = useState('nothing');
  return (
    <>
      <Sample label={`markup, which said: ${message}`}>
        <View style={{ height: 60 }}>
          <WebPage title="Seats" html={markup} onMessage={setMessage} />
        </View>
      </Sample>
      <Sample label="a page by its address">
        <View style={{ height: 240 }}>
          <WebPage
            title="Buttons"
            uri={`${location.origin}/?root=kit&props={"control":"KZToggle"}`}
          />
        </View>
      </Sample>
      <Sample label="an address that is none">
        <View style={{ height: 300 }}>
          <WebPage title="Nothing" uri="javascript:alert(1)" />
        </View>
      </Sample>
    </>
  );
}
