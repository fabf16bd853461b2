import { MyProfileComponent } from './MyProfileComponent';

export const ProfileTab = () => <MyProfileComponent />;
