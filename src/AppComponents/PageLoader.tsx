import { useLocation } from 'react-router';
import { Loader } from '#/AppComponents/Loader';
import { SplashScreen } from '#/AppComponents/SplashScreen';
import { isFirstPage } from '#/platform/navigation';

/** Shows while a page's code loads: at the start of the app the splash stays until there is something to see. */
export const PageLoader = () => (isFirstPage(useLocation()) ? <SplashScreen /> : <Loader />);
