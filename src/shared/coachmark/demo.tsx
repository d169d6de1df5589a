/*
 * Registers a page for trying out hints, image fallbacks and the permission requester by hand.
 * Nothing on the page opens a hint; the refs are published on the global object, and whoever
 * drives the page calls their methods from there. The two connected hints share the store with
 * that handle, so its state shows what has been dismissed.
 */
import { useRef } from 'react';
import { AppRegistry, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { PermissionRequester } from '@/shared/permissions/PermissionRequester';
import { coachmarkReducer } from '@/shared/store/coachmarkReducer';
import { Coachmark } from './Coachmark';
import { ConnectedCoachmark } from './ConnectedCoachmark';

/**
 * Created once per load and held in memory alone, so dismissed hints come back after a reload.
 */
const store = createStore(combineReducers({ coachmark: coachmarkReducer }));
function Demo() {
  // Refs a and b belong to the connected hints, c to a Coachmark that gets no key, and p to the
  // permission requester. Being any, calls on them aren't checked by the compiler.
  const a = useRef<any>(null); const b = useRef<any>(null); const c = useRef<any>(null); const p = useRef<any>(null);
  // Runs on each render, but the refs and the store stay the same objects. Each ref's current is
  // null until the tree has mounted, so read it at the time of the call.
  Object.assign(globalThis, { demo: { a, b, c, p, store } });
  return (
    <Provider store={store}>
      <PermissionRequester ref={p}
        titleCameraPermission="Camera access needed" descriptionCameraPermission="To take a photo, allow the app to use your camera in your phone's settings."
        primaryButtonTextCamera="Open Settings" secondaryButtonTextCamera="Not Now">
      <View style={{ flex: 1, padding: 24, paddingTop: 80, justifyContent: 'space-between', backgroundColor: '#fff' }}>
        <View style={{ flexDirection: 'row' }}>
          <ConnectedCoachmark coachmarkRef={a} coachmarkKey="a" message="Save your favourite stays here and find them again on your next trip." contentContainerStyle={{ marginLeft: 100 }}>
            <Text style={{ padding: 12, backgroundColor: '#def' }}>Saved</Text>
          </ConnectedCoachmark>
        </View>
        <View style={{ flexDirection: 'row', gap: 12, flexWrap: 'wrap' }}>
          <ImageWithFallback source={{ uri: '/nowhere.png' }} style={{ width: 100, height: 80, borderRadius: 8 }} />
          <ImageWithFallback source={{ uri: '' }} style={{ width: 100, height: 80, borderRadius: 8 }} resizeMode="cover" />
          <ImageWithFallback source={{ uri: '' }} style={{ width: 100, height: 80, resizeMode: 'contain' }} />
          <ImageWithFallback source={{ uri: 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="10" height="10"><rect width="10" height="10" fill="green"/></svg>' }} style={{ width: 100, height: 80, borderRadius: 8 }} />
        </View>
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <Coachmark ref={c} message="Triangle arrow above a control."><Text style={{ padding: 12, backgroundColor: '#def' }}>Filter</Text></Coachmark>
          <ConnectedCoachmark coachmarkRef={b} coachmarkKey="b" message="Write a post."><Text style={{ padding: 12, backgroundColor: '#def' }}>New post</Text></ConnectedCoachmark>
        </View>
      </View>
      </PermissionRequester>
    </Provider>
  );
}
// The host has to start the application under exactly this name.
AppRegistry.registerComponent('DEMO', () => Demo);
