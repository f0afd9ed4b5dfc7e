import { Children, Component, type ReactNode } from 'react';

type Props = { children: ReactNode };

/** Leaves out what can't be drawn, in place of the whole page. */
class ErrorBoundary extends Component<Props, { readonly hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

/** Sections of a page that don't take each other along when one of them fails. */
export const ErrorBoundaries = ({ children }: Props) =>
  Children.map(children, (section) => <ErrorBoundary>{section}</ErrorBoundary>);
