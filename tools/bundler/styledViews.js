// What `styled.…` offers in a browser. Add what you need: without it, styled-components says that it is not available.
export {
  Image,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  TouchableOpacity,
  View,
} from 'react-native';
