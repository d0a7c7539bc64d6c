/*
 * Checks the hook in a build without a partner origin, through a component that hands its result
 * out to the test.
 */
import { Notification } from '@/foundation/toast/Notification';
import { env } from '@/framework/env/env';
import { aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { useOpenCYOInWebView } from './useOpenCYOInWebView';

let designer: ReturnType<typeof useOpenCYOInWebView> | undefined;
function Opener() {
  designer = useOpenCYOInWebView();
  return null;
}

test('a build that does not know the partner sells none of its products plain, and opens no designer that it cannot hear', () => {
  // An empty object leaves both the development and the production origin undefined.
  jest.replaceProperty(env.app, 'designerOrigin', {});
  const showToast = jest.spyOn(Notification, 'showToast').mockImplementation();
  const { navigator } = renderWithApp(<Opener />);

  // True keeps the caller from opening the plain product page; the toast explains why nothing
  // opened.
  expect(designer?.openDesigner(aProduct({ isUnMadeProduct: true }))).toBe(true);
  expect(navigator.push).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledTimes(1);

  // This kind needs no partner origin, so its designer still opens.
  designer?.openDesigner(aProduct({ isCYOProduct: true }));
  expect(navigator.push).toHaveBeenCalledTimes(1);
});
