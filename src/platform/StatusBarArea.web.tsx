export function StatusBarArea() {
  return <div style={{ height: 'env(safe-area-inset-top)' }} />;
}
