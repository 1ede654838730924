import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Container } from './Container';

test.each([
  [{}, 76],
  [{ showFAB: false }, 16],
  [{ contentContainerStyle: { paddingBottom: 0 } }, 0],
])('%j leaves %d below the content', async (props, space) => {
  await render(
    <Container {...props} scrollViewProps={{ testID: 'body' }}>
      <Text>Plan</Text>
    </Container>,
  );
  const { contentContainerStyle } = screen.getByTestId('body').props;
  expect(StyleSheet.flatten(contentContainerStyle).paddingBottom).toBe(space);
});
