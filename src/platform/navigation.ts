import type { Location, To } from 'react-router';

/** What the app needs of the router outside of components: workers and rules navigate through it. */
export interface Router {
  readonly state: { readonly location: Location };
  navigate(to: To | number, options?: { replace?: boolean; state?: unknown }): Promise<void>;
}

let attached: Router | undefined;

const router = () => {
  if (!attached) throw new Error('The router is attached by the entry point before anything navigates.');
  return attached;
};

export const attachRouter = (created: Router) => {
  attached = created;
};

/** Whether the app was opened with this page; the router marks it so. */
export const isFirstPage = ({ key }: Location) => key === 'default';

export const navigation = {
  push: (to: To, state?: unknown) => void router().navigate(to, { state }),
  replace: (to: To, state?: unknown) => void router().navigate(to, { replace: true, state }),
  /** Behind the first page lies the home screen, not the site that led here. */
  goBack: () => {
    if (isFirstPage(navigation.location())) navigation.replace('/');
    else router().navigate(-1);
  },
  location: () => router().state.location,
};
