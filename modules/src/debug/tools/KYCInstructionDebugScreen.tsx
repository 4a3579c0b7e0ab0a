/*
 * Opens the KYC instruction screens directly, without going through the steps before them. Each
 * card passes its identity type to the screen, along with a submit handler that merely goes back,
 * so the flow ends where it began.
 */
import { useNavigation } from '@react-navigation/native';
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { ScreenContainer } from 'packages/components';
import { navigationService } from 'packages/navigation';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';

/**
 * Each row holds the label, the screen and the identity type, in that order. Labels also serve as
 * React keys and so must differ. "as const" keeps the screen names as literals instead of plain
 * strings.
 */
const instructions = [
  ['Selfie (KTP)', 'KYCSelfieInstructionScreen', 'KTP'],
  ['Selfie (Passport)', 'KYCSelfieInstructionScreen', 'Passport'],
  ['ID Card (KTP)', 'KYCIdentityCardInstructionScreen', 'KTP'],
  ['ID Card (Passport)', 'KYCIdentityCardInstructionScreen', 'Passport'],
] as const;

export default function KYCInstructionDebugScreen() {
  useNavigationHeader({ navigation: useNavigation(), title: 'KYC Instructions' });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Box p="m" gap="s">
        {instructions.map(([label, screen, identity_type]) => (
          <TouchableCard
            key={label}
            m="none"
            onPress={() => void navigationService.navigate(screen, { identity_type, onSubmit: navigationService.back })}
          >
            <Box flex={1}>
              <Text variant="label14">{label}</Text>
            </Box>
          </TouchableCard>
        ))}
      </Box>
    </ScreenContainer>
  );
}
