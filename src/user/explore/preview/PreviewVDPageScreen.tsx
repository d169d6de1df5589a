import { memo, use, useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ArticleEvent } from '@/article-kit/ArticleTracker';
import { ZNKButton, ZNKText, ZNKTray } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { type AppendLog, LogContext } from '@/user/explore/root/LogProvider';
import AppViewDescription from '@/view-description/AppViewDescription';
import { createLoggingMap } from './createLoggingMap';
import { LogList } from './LogList';
import { getComponentMap } from './previewTools';
import { usePreviewService } from './usePreviewService';
import { useRequestLog } from './useRequestLog';

/** Shows editors on a real phone what they are writing, and what its components report. */
function PreviewPage({ navigation }: NavigationProps) {
  const id = navigation.getParam('id', '');
  const toolName = navigation.getParam('toolName', '');
  const { appendLog, clearLog } = use(LogContext);
  const [isTrayVisible, setIsTrayVisible] = useState(false);
  const { isConnected, description } = usePreviewService(id, toolName, appendLog);
  useRequestLog(appendLog);

  const ClearButton = useCallback(() => {
    const clear = () => {
      clearLog();
      // The tray sinks away from under the finger, and a second tap would close it.
      noteChangeUnderFinger();
    };
    return (
      <View style={styles.clear}>
        <ZNKButton variant={ZNKButton.VARIANT.TEXT_BLACK} text="clear" onPress={clear} />
      </View>
    );
  }, [clearLog]);

  if (!isConnected) return <ZNKText>WebSocket is not connected</ZNKText>;
  return (
    <View style={styles.page}>
      <PreviewedPage description={description} toolName={toolName} appendLog={appendLog} />
      <View style={styles.logButton}>
        <ZNKButton text="Log" onPress={() => setIsTrayVisible(true)} />
      </View>
      <ZNKTray
        title="Logs"
        isVisible={isTrayVisible}
        isSwipeEnabled={false}
        IconLeft={ClearButton}
        component={LogList}
        onDismiss={() => setIsTrayVisible(false)}
      />
    </View>
  );
}

export const PreviewVDPageScreen = wrapScreen(PreviewPage);

interface PreviewedPageProps {
  description?: ViewDescriptionNode[];
  toolName: string;
  appendLog: AppendLog;
}

/** Drawn apart, since each event that it logs draws the screen anew. */
const PreviewedPage = memo(function PreviewedPage({
  description,
  toolName,
  appendLog,
}: PreviewedPageProps) {
  const componentByName = useMemo(
    () => createLoggingMap(getComponentMap(toolName), appendLog),
    [toolName, appendLog],
  );
  /** The components of articles report some events by themselves. */
  const trackEvent = useCallback(
    ({ eventName, ...payload }: ArticleEvent) => appendLog(eventName, payload, 'tracking'),
    [appendLog],
  );
  return (
    <ScrollView>
      <View>
        <AppViewDescription
          data={description}
          componentByName={componentByName}
          trackEvent={trackEvent}
        />
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  /** The place is made for icons, which are lower than a button. */
  clear: { marginTop: -appResources.spacing.xs },
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
  logButton: { position: 'absolute', right: 10, bottom: 15 + ZNKUtil.getBottomInsetHeight() },
});
