import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { edges: readonly ('top' | 'bottom')[] };

/** A browser keeps its page clear of the device's own bars. */
export const SafeAreaView = ({ edges: _, ...view }: Props) => <View {...view} />;
