/*
 * Takes the Aadhaar number and, in an overlay, the code that confirms it. The number and its
 * verified state live in the application, and the steps live in kyc: sendCode serves both the
 * button and the resend, isCodeOpen shows the overlay, and verifyCode receives what is entered
 * there. Once isAadhaarVerified is set, the field is locked and the button gives way to a tag.
 * Only the visibility of the number is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Overlay } from '../../../theme/controls/Overlay';
import { Text } from '../../../theme/controls/Text';
import { useState } from 'react';
import { Card } from '../parts/Card';
import { CFDButton } from '../parts/CFDButton';
import { ClientInfoField } from '../parts/ClientInfoField';
import { HeaderText } from '../parts/HeaderText';
import { OTP } from '../parts/OTP';
import { useDepositForm } from './InvestCFDContext';

/** Asks a client whom the issuer doesn't know for his Aadhaar number, and for the code that is sent to its holder. */
export function EKYCBlock() {
  const { t } = useTranslation();
  const { application, kyc } = useDepositForm();
  const { aadhaar, isAadhaarVerified } = application;
  // The number starts hidden, and does so again whenever the block is mounted anew.
  const [isVisible, setVisible] = useState(false);
  // The icon at the field shows the present state, while its label names what a press will do: a
  // visible number has the SHOW image and the label 'Hide'. After a failure the red tag stands
  // together with the button, so the client can try again without changing anything first. Closing
  // the overlay by either way goes through kyc.closeCode.
  return (
    <View>
      <HeaderText SubSection txt={t(i18Key.E_KYC_DETAILS)} />
      <Card>
        <ClientInfoField
          label={t(i18Key.AADHAR_NUMBER)}
          isRequired
          placeholder={t(i18Key.ENTER_AADHAR_NUMBER)}
          value={aadhaar}
          onChangeText={kyc.enterAadhaar}
          editable={!isAadhaarVerified}
          keyboardType="number-pad"
          numberLength={12}
          secureTextEntry={!isVisible}
          autoComplete="off"
          rightImage={isVisible ? IMAGES.SHOW : IMAGES.HIDE}
          rightImageLabel={isVisible ? 'Hide' : 'Show'}
          onRightImageClick={() => setVisible(!isVisible)}
          errorMessage={kyc.fault}
        />
        {isAadhaarVerified && <Tag text={t(i18Key.VERIFIED)} color={COLORS.GREEN_4} icon={IMAGES.RIGHT_TICK} />}
        {kyc.hasFailed && <Tag text={t(i18Key.NOT_VERIFIED)} color={COLORS.RED_COLOR} icon={IMAGES.CROSS_ICON} />}
        {!isAadhaarVerified && (
          <CFDButton
            txt={kyc.isSending ? `${t(i18Key.VERIFYING)}...` : t(i18Key.VERIFY)}
            isLoading={kyc.isSending}
            onPress={kyc.sendCode}
          />
        )}
      </Card>
      <Overlay visible={kyc.isCodeOpen} closesBeside={false} onClose={kyc.closeCode} label={t(i18Key.OTP_VERIFY_TITLE)}>
        <OTP
          headerVisible={false}
          onRequestClose={kyc.closeCode}
          onPressVerifyOTP={kyc.verifyCode}
          onResendOTP={kyc.sendCode}
          isVerifyingOTP={kyc.isVerifying}
          isInvalidOTP={kyc.isCodeWrong}
        />
      </Overlay>
    </View>
  );
}

/**
 * The status role lets a screen reader announce the outcome when the tag appears. The icon is a
 * number because React Native refers to bundled images by a numeric id.
 */
const Tag = ({ text, color, icon }: { text: string; color: string; icon: number }) => (
  <View role="status" style={[styles.tag, { backgroundColor: color }]}>
    <Text style={styles.tagText}>{text}</Text>
    <Icon source={icon} size={Matrics.ms(11)} tint={COLORS.WHITE} />
  </View>
);

/**
 * 'flex-start' keeps the tag as wide as its content; in a column it would otherwise be stretched
 * across the card.
 */
const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: Matrics.ms(6),
    paddingHorizontal: Matrics.ms(10),
    paddingVertical: Matrics.ms(4),
    borderRadius: Matrics.ms(6),
  },
  tagText: { color: COLORS.WHITE, fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
});
