import { ChosenCorner } from 'app/assets/loan/identity'
import { Grid } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import type { VERIFY_TYPE } from 'app/pages/security/identity/constants'
import { ID_TYPES } from 'app/pages/security/identity/constants'
import { Box, px, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'
import { useTint } from '../../components/tiles'

/** Lets the member choose a type of ID. */
export function IdTypePicker({ value, onChange }: { value: VERIFY_TYPE; onChange: (type: VERIFY_TYPE) => void }) {
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  const chosen = { backgroundColor: useTint(), borderColor: primaryColor }
  return (
    <Box accessibilityRole="radiogroup" marginBottom="spacingX2">
      <Text variant="fontT2" color="colorTextMain" marginBottom="spacingX4">
        ID Type
      </Text>
      <Grid columns={2} spacing={12}>
        {ID_TYPES.map(({ type, name }) => {
          const isChosen = type === value
          return (
            <Pressable
              key={type}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              style={[styles.choice, { borderColor: colors.colorTextDisabled }, isChosen && chosen]}
              onPress={() => onChange(type)}
            >
              <Text variant="fontT3_M" style={{ color: isChosen ? primaryColor : colors.colorTextMain }}>
                {name}
              </Text>
              {isChosen && (
                <Box style={styles.corner}>
                  <ChosenCorner width={px(22)} height={px(18)} color={primaryColor} />
                </Box>
              )}
            </Pressable>
          )
        })}
      </Grid>
    </Box>
  )
}

const styles = StyleSheet.create({
  choice: {
    height: px(36),
    borderWidth: 1,
    borderRadius: px(8),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  corner: { position: 'absolute', top: -1, right: -1 },
})
