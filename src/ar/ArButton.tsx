/*
 * Draws a round button that checks the sensors and the camera at each press and tells its parent
 * which camera view to open. The check ends in one of three ways: a view, something the phone
 * lacks, or advice for the user. A lack opens a dialog that links to a guide, and advice is shown
 * as an alert.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { cwarn } from '../core/log';
import { useIsOnTop } from '../core/navigation/screen';
import { AppConfig } from '../core/settings';
import { Button } from '../kit/buttons/Button';
import { ConfirmModalComponent } from '../kit/dialogs/ConfirmModalComponent';
import { images } from '../kit/pictures/images';
import { colors } from '../kit/theme/colors';
import { askForCamera } from '../platform/ar/camera';
import { showAlert } from '../platform/notifications/alerts';
import { askForOrientation } from '../platform/sensors/orientation';
import { openLink } from '../platform/sharing/links';
import { problemTexts } from './problems';
import type { ArView } from './types';

const GUIDE_PATH = '/varnolandingdesktop/pages/ar-guide.html';

/**
 * Each case has a key of its own, and `open` tells them apart by testing which key is there.
 */
type Support = { view: ArView } | { lacks: string } | { advice: string };

/** Checks the sensors first, since without them the app doesn't need the permission for the camera. */
async function checkSupport(): Promise<Support> {
  const sensors = await askForOrientation();
  if (sensors === 'missing') return { lacks: problemTexts.compass.missing };
  if (sensors === 'denied') return { advice: problemTexts.compass.denied };
  const camera = await askForCamera();
  if (camera === 'missing') return { lacks: problemTexts.camera.missing };
  // The answer itself is the key of its text, so a new answer from `askForCamera` needs a text in
  // `problemTexts.camera`.
  if (camera !== 'granted') return { advice: problemTexts.camera[camera] };
  // Only `attitude` leads to the scene; other answers that got this far use the native view.
  return { view: sensors === 'attitude' ? 'scene' : 'native' };
}

/** A button over a map. It opens the camera view that the phone supports, or says why it supports none. */
export function ArButton({ onOpen }: { onOpen: (view: ArView) => void }) {
  const [isChecking, setChecking] = useState(false);
  const [notice, setNotice] = useState({ isVisible: false, title: '' });
  const isOnTop = useIsOnTop();
  // A ref, because `open` waits for the check and would otherwise see `isOnTop` as it was at the
  // press. The cleanup also sets it to false when the button goes away.
  const isInSight = useRef(false);
  useEffect(() => {
    isInSight.current = isOnTop;
    return () => {
      isInSight.current = false;
    };
  }, [isOnTop]);

  const open = async () => {
    setChecking(true);
    // An error anywhere in the check, even from the sensors, is logged and shown as a busy camera.
    const support = await checkSupport().catch((error): Support => {
      cwarn(error);
      return { advice: problemTexts.camera.busy };
    });
    // Comes before the test below, so the button works again even if the answer is dropped.
    setChecking(false);
    if (!isInSight.current) return;
    if ('view' in support) onOpen(support.view);
    else if ('lacks' in support) setNotice({ isVisible: true, title: support.lacks });
    else showAlert(support.advice);
  };

  return (
    <>
      <Button.FAB aria-label="دوربین" top={15} right={15} activeOpacity={0.9} disabled={isChecking} onPress={open}>
        {isChecking ? (
          <ActivityIndicator color={colors.purple} />
        ) : (
          <Image source={images.ar.owl} resizeMode="contain" style={styles.owl} />
        )}
      </Button.FAB>
      <ConfirmModalComponent
        isVisible={notice.isVisible}
        titleText={notice.title}
        text="تلفن همراه شما از فناوری واقعیت افزوده پشتیبانی نمی کند."
        yesText="راهنمایی"
        noText="متوجه شدم"
        noColor={colors.blue}
        staysOpenOnYes
        onPressYes={() => openLink(AppConfig.web_site_url + GUIDE_PATH)}
        onHide={() => setNotice({ ...notice, isVisible: false })}
      />
    </>
  );
}

const styles = StyleSheet.create({ owl: { width: 32, height: 32 } });
