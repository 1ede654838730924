import { PERMISSIONS, permissions } from '@/platform/permissions';

export const cameraIsWanted = 'camera is wanted';

/**
 * For Android, where a page's field for a new picture does nothing while the app may not use the camera, and then never
 * opens again. A press on it waits for the user's answer.
 */
export const cameraFieldScript = `(() => {
  if (window.hasCameraFields) return;
  window.hasCameraFields = true;
  let field;
  let isAllowed = false;
  document.addEventListener('click', (event) => {
    if (isAllowed || !event.target.matches?.('input[type=file][capture]')) return;
    event.preventDefault();
    field = event.target;
    window.ReactNativeWebView.postMessage('${cameraIsWanted}');
  }, true);
  document.addEventListener('camera-answer', ({ detail }) => {
    isAllowed = detail;
    if (!isAllowed) field?.removeAttribute('capture');
    field?.click();
  });
})();`;

/** Without the camera the field offers the phone's pictures. */
export const cameraAnswerScript = (isAllowed: boolean) =>
  `document.dispatchEvent(new CustomEvent('camera-answer', { detail: ${isAllowed} })); true;`;

/** An app that doesn't declare the permission needs none: the system's camera app takes the picture. */
export async function mayUseCamera(): Promise<boolean> {
  const answer = await permissions.request(PERMISSIONS.ANDROID.CAMERA);
  return answer === 'granted' || answer === 'unavailable';
}
