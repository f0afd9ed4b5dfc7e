import { useLocation } from 'react-router';
import { isFirstPage } from '#/platform/navigation';
import { Loader } from '#/shared/Loader';
import { SplashScreen } from '#/shared/SplashScreen';

/** Shows while a page's code loads: at the start of the app the splash stays until there is something to see. */
export const PageLoader = () => (isFirstPage(useLocation()) ? <SplashScreen /> : <Loader />);
