import { BarButton, FooterButton } from "../../page/FooterButton";

interface Props {
  back: string;
  onBack: () => void;
  /** Without it the way back is the only one. */
  action?: string;
  onAction?: () => unknown;
}

/** The foot of a panel in the drawer. */
export function DrawerFooter({ back, onBack, action, onAction }: Props) {
  if (!action) return <FooterButton title={back} onSubmit={onBack} />;
  return (
    <FooterButton>
      <BarButton type="ghost" onPress={onBack}>
        {back}
      </BarButton>
      <BarButton type="primary" onPress={onAction}>
        {action}
      </BarButton>
    </FooterButton>
  );
}
