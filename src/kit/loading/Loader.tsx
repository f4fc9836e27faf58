import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

interface LoaderProps extends ActivityIndicatorProps {
  label?: string;
}

/** A spinner with a name for screen readers. It has no `aria-label`, since Android's spinner ignores that. */
export const Loader = ({ label = 'در حال بارگذاری', ...rest }: LoaderProps) => (
  <ActivityIndicator accessibilityLabel={label} {...rest} />
);
